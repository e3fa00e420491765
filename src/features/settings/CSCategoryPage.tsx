/*
 * Lists the ways to get help. Some rows open a web page in the couple's language, the others start
 * a support mail with the category that belongs to the row. Both kinds of handler are made while
 * rendering and run on a press.
 */
import { useTranslation } from 'react-i18next';
import { USER_LINKS } from '#/app/config/constants';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { CoupleTabPage } from '#/features/couple/info/CoupleTabPage';
import type { MailCategory } from '#/features/support/mailTexts';
import { useSupportMail } from '#/features/support/useSupportMail';
import { openLink } from '#/platform/links';
import { ICONS } from '#/ui/pictures/icons';
import { SettingList } from '#/ui/rows/SettingList';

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
  const writeMail = useSupportMail();
  // Takes a table of addresses by locale and returns the press handler. The Record type makes the
  // compiler demand an entry for each locale the couple can have, so a new locale can't be left
  // without a page.
  const openPage = (pages: Record<typeof coupleLocale, string>) => () =>
    openLink(pages[coupleLocale]);
  // Returns a function too; calling writeMail directly in the list would start the mail during
  // rendering.
  const handleSendEmail = (category: MailCategory) => () => writeMail(category);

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

const styles = { list: { flexGrow: 0 } } as const;
