/*
 * Shows three settings on one list: the phone's notification permission, consent to marketing by
 * day and consent to marketing by night. The consents are read through a Relay query, so the list
 * mounts only once that query has a reference, while the permission comes from the phone. The rows
 * build on one another: without the permission both consent rows are disabled, and without consent
 * by day the one by night is disabled too. A banner below names the first setting that is still
 * off, and changes are also reported to analytics.
 */
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { type PreloadedQuery, useFragment, usePreloadedQuery } from 'react-relay';
import type { UserAgreementFragment$key } from '#/__generated__/UserAgreementFragment.graphql';
import type { UserMeAgreementQuery } from '#/__generated__/UserMeAgreementQuery.graphql';
import type { UserUpdateAgreementMutation } from '#/__generated__/UserUpdateAgreementMutation.graphql';
import { EventKey, UserCustomProperty } from '#/app/analytics/eventNames';
import { setUserProperty, track } from '#/app/analytics/track';
import { explainFailure } from '#/app/errors/explainFailure';
import { useLoadedQuery } from '#/app/graphql/useLoadedQuery';
import { useMutation } from '#/app/graphql/useMutation';
import { NotiInciteBanner } from '#/app/notifications/NotiInciteBanner';
import { useNotificationPermission } from '#/app/notifications/useNotificationPermission';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { CoupleTabPage } from '#/features/couple/info/CoupleTabPage';
import {
  MarketingOrganizer,
  type MarketingOrganizerHandle,
} from '#/features/home/popups/MarketingOrganizer';
import {
  userAgreementFragment,
  userMeAgreementQuery,
  userUpdateAgreementMutation,
} from '#/operations/user/User';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { SettingList } from '#/ui/rows/SettingList';
import { BannerStrip } from '#/ui/views/BannerStrip';
import { dateTimeUtils } from '#/utils/dateTimeUtils';
import { onOrOff } from './onOrOff';

const SCREEN = 'SettingPage';

/** For Korean couples in Korea, whose law tells marketing by day from marketing by night. */
export function NotificationSettingPage() {
  return (
    <CoupleTabPage title={LOGOTYPES.SETTING}>
      <LoadedSettings />
    </CoupleTabPage>
  );
}

function LoadedSettings() {
  const agreement = useLoadedQuery<UserMeAgreementQuery>(userMeAgreementQuery, {});
  // Nothing is rendered until there is a reference, because usePreloadedQuery further down cannot
  // be called without one.
  return agreement && <NotificationSettingOrganizer agreement={agreement} />;
}

type Props = { agreement: PreloadedQuery<UserMeAgreementQuery> };

function NotificationSettingOrganizer({ agreement }: Props) {
  const { t } = useTranslation();
  const coupleLocale = useGlobalStore((state) => state.coupleLocale);
  const { isByDay, isByNight, switchNight } = useConsents(agreement);
  const { isGranted, openSettings } = useSystemPermission();
  // The sheet stays mounted at the end of the page and is opened through this handle, so the page
  // holds no state of its own for whether it is open.
  const sheet = useRef<MarketingOrganizerHandle>(null);

  // The empty dependency list counts a view when the page mounts, not each time a permission or
  // consent renders it again.
  useEffect(() => {
    track(EventKey.MARKETING_AGREEMENT_SETTING_PAGEVIEW);
  }, []);

  const openSheet = () => {
    track(EventKey.MARKETING_AGREEMENT_POPUP_PAGEVIEW);
    sheet.current?.open();
  };
  // The order sets the priority, as find takes the first text that is not false. With the
  // permission granted and both consents off, the array is [false, marketing text, night text] and
  // the banner shows the marketing text. With all three on, the result is undefined and the banner
  // is left out.
  const missing = [
    !isGranted && t('noti.inciteBanner'),
    !isByDay && t('noti.inciteMarketingAgreement'),
    !isByNight && t('noti.inciteNightAgreement'),
  ].find(Boolean);

  return (
    <>
      <SettingList
        scrollEnabled={false}
        items={[
          { type: 'section', title: t('settings.notificationSetting') },
          {
            title: t('settings.setAlarm'),
            description: onOrOff(isGranted),
            onPress: openSettings,
          },
          {
            title: t('settings.marketingAgreement'),
            description: onOrOff(isByDay),
            disabled: !isGranted,
            onPress: openSheet,
          },
          {
            title: t('settings.nightAgreement'),
            description: onOrOff(isByNight),
            disabled: !isGranted || !isByDay,
            onPress: switchNight,
          },
        ]}
      />
      {missing && (
        <BannerStrip>
          <NotiInciteBanner text={missing} locale={coupleLocale} currentScreen={SCREEN} />
        </BannerStrip>
      )}
      <MarketingOrganizer ref={sheet} isAgreementGiven={isByDay} currentScreen={SCREEN} />
    </>
  );
}

/** What the user lets Pairlo send, which only the server knows. */
const useConsents = (agreement: PreloadedQuery<UserMeAgreementQuery>) => {
  const { me } = usePreloadedQuery<UserMeAgreementQuery>(userMeAgreementQuery, agreement);
  const subset = useFragment<UserAgreementFragment$key>(userAgreementFragment, me)?.subset;
  // The subset is a union, and only an active user carries an agreement. Another type, or no user
  // at all, leaves this undefined, and both consents then read as false.
  const given = subset?.__typename === 'ActiveUserSubset' ? subset.agreement : undefined;
  const [updateAgreement] = useMutation<UserUpdateAgreementMutation>(userUpdateAgreementMutation);

  // The input names the kind of agreement but not whether it should be on or off, so the resulting
  // state has to be taken from the server's answer. No state is set here either: the row follows
  // the fragment in the Relay store.
  const switchNight = () =>
    updateAgreement({
      variables: { input: { agreementType: 'NIGHT_MARKETING' } },
      onCompleted({ updateUserAgreement_240423: answer }) {
        const user = answer?.user?.subset;
        // An answer without an active user counts as not allowed, so analytics gets a plain
        // boolean in each case.
        const isAllowed =
          user?.__typename === 'ActiveUserSubset' && user.agreement.isNightAgreementAllowed;
        setUserProperty(UserCustomProperty.NIGHT_MARKETING_AGREEMENT, isAllowed);
        track(EventKey.MARKETING_AGREEMENT_SUCCESS, {
          mkt_type: 'night',
          agreement: isAllowed,
          current_screen: SCREEN,
          date: dateTimeUtils.formatDateToPlainDateString(new Date()),
        });
      },
      onError: explainFailure(),
    });

  return {
    isByDay: given?.isMarketingAgreementAllowed ?? false,
    isByNight: given?.isNightAgreementAllowed ?? false,
    switchNight,
  };
};

const useSystemPermission = () => {
  // A ref rather than state, since a change needs no new render and onChecked must see the value
  // of the moment it runs.
  const hasVisitedSettings = useRef(false);
  const { isGranted, openSettings } = useNotificationPermission({
    initially: false,
    onChecked(isAllowed) {
      if (!hasVisitedSettings.current) return;
      track(EventKey.ALARM_SET_SUCCESS, { current_screen: SCREEN, alarm_status: isAllowed });
    },
  });
  // Runs on mount with the initial false and again whenever the permission changes, which keeps
  // the user property in step with the phone.
  useEffect(() => {
    setUserProperty(UserCustomProperty.ALARM_STATUS, isGranted);
  }, [isGranted]);

  return {
    isGranted,
    openSettings() {
      // Must be set before the settings open, so that the check that follows the visit is
      // reported. Checks made before any visit are not counted as a success.
      hasVisitedSettings.current = true;
      return openSettings();
    },
  };
};
