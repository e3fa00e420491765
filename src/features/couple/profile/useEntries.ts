import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { EXTERNAL_LINK, PET_SNS_LINK, USER_LINKS } from '#/app/config/constants';
import { ScreenName } from '#/app/routes/routeNames';
import { push } from '#/app/routes/stackActions';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { useSupportMail } from '#/features/support/useSupportMail';
import { toLanguageCode } from '#/locales/i18n';
import { device } from '#/platform/device';
import { openLink } from '#/platform/links';

type Couple = { locale: string | null | undefined; hasKinlogTab: boolean };

/** Help and news below the couple's sign. Without the Kinlog tab, the notice stands on the panel above. */
export const useEntries = ({ locale, hasKinlogTab }: Couple) => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const coupleLocale = useGlobalStore((state) => state.coupleLocale);

  const writeMail = useSupportMail();

  const notice = {
    title: t('sp0801.notice'),
    onPress: () =>
      navigation.navigate(ScreenName.WEB_PAGE, {
        uri: EXTERNAL_LINK.NOTICE[toLanguageCode(locale)],
      }),
  };
  const guide = {
    title: 'Pairloガイド',
    onPress: () => openLink(EXTERNAL_LINK.TUTORIAL.ja),
  };
  const entries = [
    ...(hasKinlogTab ? [notice] : []),
    { title: t('sp0801.faq'), onPress: () => openLink(USER_LINKS.FAQ[coupleLocale]) },
    ...(coupleLocale === 'ja' ? [guide] : []),
    {
      title: t('sp0701.askPairlo'),
      onPress: () => navigation.navigate(ScreenName.CS_CATEGORY_PAGE),
    },
    {
      title: t('sp0801.about'),
      description: device.appVersion,
      onPress: () => navigation.dispatch(push(ScreenName.SYSTEM_INFO_PAGE)),
    },
    { title: t('sp0801.couplepage'), onPress: () => openLink(PET_SNS_LINK) },
    { title: t('sp0801.suggest'), onPress: () => writeMail('DEFAULT') },
  ];
  return { notice, entries };
};
