/*
 * Lists the ways to reach support. Some rows open a web page in the couple's language, the others
 * start a support mail that already carries the user's name, creation date, language and couple
 * code. Both kinds of handler are made by small functions that take the link table or the mail
 * category and return what runs on press.
 */
import { useTranslation } from 'react-i18next';
import { useFragment } from 'react-relay';
import type { Couple_MeAndPartnerFragment$key } from '#/__generated__/Couple_MeAndPartnerFragment.graphql';
import type { CoupleInfoFragment$key } from '#/__generated__/CoupleInfoFragment.graphql';
import { USER_LINKS } from '#/app/config/constants';
import { useCouple } from '#/app/session/useCouple';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { CoupleTabPage } from '#/features/couple/info/CoupleTabPage';
import { couple_MeAndPartnerFragment, coupleInfoFragment } from '#/operations/couple/Couple';
import { getNickname } from '#/operations/couple/partners';
import { openLink } from '#/platform/links';
import { ICONS } from '#/ui/pictures/icons';
import { SettingList } from '#/ui/rows/SettingList';
import type { MailCategory } from './mailTexts';
import { supportMail } from './supportMail';

export function CSCategoryPage() {
  const { t } = useTranslation();
  return (
    <CoupleTabPage title={t('sp0701.askPairlo')}>
      <CSCategoryOrganizer />
    </CoupleTabPage>
  );
}

function CSCategoryOrganizer() {
  const { t } = useTranslation();
  const coupleLocale = useGlobalStore((state) => state.coupleLocale);
  const couple = useCouple();
  const { uniqueCode } = useFragment<CoupleInfoFragment$key>(coupleInfoFragment, couple);
  const { me } = useFragment<Couple_MeAndPartnerFragment$key>(couple_MeAndPartnerFragment, couple);

  // The Record type asks for a link in each language the store can hold, so a table lacking one
  // does not compile. With coupleLocale 'ko', the first row opens USER_LINKS.FAQ.ko.
  const openPage = (pages: Record<typeof coupleLocale, string>) => () =>
    openLink(pages[coupleLocale]);
  // The category is fixed when the list is built, while the user's details are the same for all
  // mails. A couple without a code sends ''.
  const handleSendEmail = (category: MailCategory) => () => {
    supportMail.contactSupport({
      category,
      username: getNickname(me),
      userCreatedAt: me.createdAt,
      coupleInfoLocale: coupleLocale,
      coupleCode: uniqueCode ?? '',
    });
  };

  return (
    <SettingList
      scrollEnabled={false}
      style={styles.list}
      items={[
        {
          type: 'icon',
          title: t('sp0701.sectionTitle'),
          icon: { left: ICONS.INFO },
          iconSize: 32,
          onPress: openPage(USER_LINKS.FAQ),
        },
        { title: t('sp0701.restoreCouple'), onPress: openPage(USER_LINKS.COUPLE_RESTORE) },
        { title: t('sp0701.transferAccount'), onPress: openPage(USER_LINKS.TRANSFER_ACCOUNT) },
        { title: t('sp0701.bugReport'), onPress: handleSendEmail('BUG') },
        { title: t('sp0701.iapReport'), onPress: handleSendEmail('IAP') },
        { title: t('sp0701.suggestion'), onPress: openPage(USER_LINKS.SUGGESTION) },
        { title: t('sp0701.default'), onPress: handleSendEmail('DEFAULT') },
      ]}
    />
  );
}

/**
 * A scroll view grows to fill its parent by default; 0 keeps the list as tall as its rows.
 */
const styles = { list: { flexGrow: 0 } } as const;
