/*
 * Shows the couple's code, the versions of system and app, the legal pages and the way to
 * withdrawal. The couple is read once and passed through two fragments, one for its code, status
 * and locale and one for the user's nickname. Versions and the GDPR answer arrive later through
 * useLookup, so the page renders at once with empty values and fills in as each promise settles.
 * What has been gathered by then is also what the copy row puts on the clipboard.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { Platform, ScrollView } from 'react-native';
import { useFragment } from 'react-relay';
import type { Couple_MeAndPartnerFragment$key } from '#/__generated__/Couple_MeAndPartnerFragment.graphql';
import type { CoupleInfoFragment$key } from '#/__generated__/CoupleInfoFragment.graphql';
import { EXTERNAL_LINK } from '#/app/config/constants';
import { ScreenName } from '#/app/routes/routeNames';
import { useCouple } from '#/app/session/useCouple';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { appVersionUtil } from '#/app/updates/appVersionUtil';
import { consentService } from '#/features/consent/consentService';
import {
  type UserConsentHandle,
  UserConsentOrganizer,
} from '#/features/consent/UserConsentOrganizer';
import { CoupleCodeRow } from '#/features/couple/info/CoupleCodeRow';
import { CoupleTabPage } from '#/features/couple/info/CoupleTabPage';
import { LeftPartnerNote } from '#/features/couple/info/LeftPartnerNote';
import { couple_MeAndPartnerFragment, coupleInfoFragment } from '#/operations/couple/Couple';
import { getNickname } from '#/operations/couple/partners';
import { appStore } from '#/platform/appStore';
import { clipboard } from '#/platform/clipboard';
import { device } from '#/platform/device';
import { openLink } from '#/platform/links';
import { showSnackbar } from '#/platform/snackbar';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { SettingList } from '#/ui/rows/SettingList';
import { supportInfo } from './supportInfo';
import { useLookup } from './useLookup';

/**
 * Kept outside the component because useLookup has the function in its effect's dependencies. An
 * arrow function written inline would be new on each render and start the lookup again. An absent
 * version becomes '', the same value the row shows while waiting.
 */
const getOwnVersion = async () => (await appVersionUtil.getAppVersionWithOta()) ?? '';
const isGdprApplicable = async () => {
  // The update has to finish first, as AdMob's consent information is current only after it. If it
  // fails, the whole lookup rejects, useLookup keeps its false, and the consent row stays out of
  // the list.
  await consentService.AdMobRequestInfoUpdate();
  return consentService.AdMobCheckGdprApply();
};

export function SystemInfoPage() {
  return (
    <CoupleTabPage title={LOGOTYPES.SETTING}>
      <SystemInfoOrganizer />
    </CoupleTabPage>
  );
}

function SystemInfoOrganizer() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const coupleLocale = useGlobalStore((state) => state.coupleLocale);
  const couple = useCouple();
  const { uniqueCode, status, locale } = useFragment<CoupleInfoFragment$key>(
    coupleInfoFragment,
    couple,
  );
  const { me } = useFragment<Couple_MeAndPartnerFragment$key>(couple_MeAndPartnerFragment, couple);
  const version = useLookup(getOwnVersion, '');
  const latestVersion = useLookup(appStore.getLatestVersion, '');
  const isConsentChangeable = useLookup(isGdprApplicable, false);
  // The organizer is mounted even while its row is missing, so the handle is there as soon as the
  // row appears.
  const consentRequest = useRef<UserConsentHandle>(null);

  const copyInfo = async () => {
    const nickname = getNickname(me);
    const coupleCode = uniqueCode ?? '';
    // Waiting for the clipboard means the snackbar confirms a copy that has happened; a rejected
    // copy skips it. The version may still be '' if its lookup has not answered yet.
    await clipboard.copy(supportInfo({ language: coupleLocale, coupleCode, nickname, version }));
    showSnackbar({ text: t('snackbar.copyInfoBody', { myName: nickname }) });
  };
  // The platform is looked at on press, and anything other than iOS is sent to the Play Store.
  const openStore = () =>
    openLink(Platform.OS === 'ios' ? EXTERNAL_LINK.APP_STORE_URL : EXTERNAL_LINK.PLAY_STORE_URL);
  // This is the couple's locale as the server writes it, in capitals, unlike the store's
  // coupleLocale with values such as 'ko'. Comparing it with 'ja' would never match. It picks the
  // Japanese edition of both the terms and the privacy page.
  const isJapanese = locale === 'JA';
  // Gives back a handler, so read(url) in the list below navigates on press and not while
  // rendering.
  const read = (uri: string) => () => navigation.navigate(ScreenName.WEB_PAGE, { uri });

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <CoupleCodeRow code={uniqueCode} />
      {status === 'PARTNER_LEFT' && <LeftPartnerNote marginTop={4} />}
      <SettingList
        scrollEnabled={false}
        coupleLocale={coupleLocale}
        items={[
          { type: 'section', title: t('settings.versionSection') },
          {
            title: t('settings.versionInformation'),
            description: device.systemVersion,
            disabled: true,
          },
          { title: t('settings.myVersion'), description: version, disabled: true },
          {
            title: t('settings.versionUpdate'),
            description: latestVersion,
            onPress: openStore,
          },
          { title: t('sp0707.copyInfo'), onPress: copyInfo },
          { type: 'section', title: t('settings.usageTerms') },
          {
            title: t('settings.termsOfService'),
            onPress: read(isJapanese ? EXTERNAL_LINK.TERMS_URL_JA : EXTERNAL_LINK.TERMS_URL),
          },
          {
            title: t('settings.privacy'),
            onPress: read(isJapanese ? EXTERNAL_LINK.AGREEMENT_URL_JA : EXTERNAL_LINK.PRIVACY),
          },
          ...(isConsentChangeable
            ? [{ title: t('settings.consent'), onPress: () => consentRequest.current?.open() }]
            : []),
          { type: 'section', title: t('settings.other') },
          {
            title: t('settings.optOut'),
            onPress: () => navigation.navigate(ScreenName.WITHDRAWAL_PAGE),
          },
        ]}
      />
      <UserConsentOrganizer ref={consentRequest} userStatus="loggedIn" />
    </ScrollView>
  );
}

const styles = {
  page: { paddingTop: 4, paddingBottom: 24 },
} as const;
