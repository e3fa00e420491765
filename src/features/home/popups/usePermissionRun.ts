/*
 * Runs the permission questions when the hook mounts and reports the outcome to analytics and to
 * the server's push registration. On Android one pass goes straight through. Elsewhere a tracking
 * status of 'denied' stops the pass and raises needsExplanation; confirmExplanation then makes the
 * tracking request and runs the whole sequence again. Failures on both paths end in report, so
 * callers never have to catch.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';
import { useRelayEnvironment } from 'react-relay';
import { EventKey, UserCustomProperty } from '#/app/analytics/eventNames';
import { setUserProperty, track } from '#/app/analytics/track';
import { errorUtils } from '#/app/errors/errorUtils';
import { pushPermission } from '#/app/notifications/pushPermission';
import { push } from '#/platform/push';
import { tracking } from '#/platform/tracking';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';

const isAndroid = Platform.OS === 'android';

/** Asks for what the phone grants once only: notifications, then tracking, which wants an explanation first. */
export const usePermissionRun = (fcmToken: string) => {
  const environment = useRelayEnvironment();
  const [isNotificationAllowed, setIsNotificationAllowed] = useState(false);
  const [needsExplanation, setNeedsExplanation] = useState(false);

  /** Gives whether the user allows notifications, or nothing while tracking is undecided. */
  const run = async () => {
    await push.requestPermission();
    // Leaving here skips everything below: the allowed state, the user property and the token
    // check wait for the run that follows the explanation.
    if (!isAndroid && (await tracking.get()) === 'denied') {
      setNeedsExplanation(true);
      return undefined;
    }
    // The status is read afresh instead of taken from the request above, so it also holds the
    // answer of an earlier launch.
    const isGranted = (await push.getPermission()) === 'granted';
    setIsNotificationAllowed(isGranted);
    setUserProperty(UserCustomProperty.ALARM_STATUS, isGranted);
    await pushPermission.validateFcmToken({ prevToken: fcmToken, environment });
    return isGranted;
  };

  // The default turns the undefined of a run that stopped early into false, so alarm_status is a
  // boolean in each event.
  const trackAnswer = (isGranted = false) =>
    track(EventKey.ALARM_SET_SUCCESS, { current_screen: 'HomePage', alarm_status: isGranted });

  // As an effect event it sees the current token and environment, though the effect that calls it
  // runs on mount alone.
  const start = useEffectEvent(async () => {
    const isGranted = await run();
    // On Android the stored flag limits the event to the first finished run; a run that throws
    // leaves the flag unset, so the next mount tries again. Elsewhere the event comes from
    // confirmExplanation.
    if (!isAndroid || keyValueStorage.getBoolean(STORAGE.IS_ANDROID_NOTI_SETUP_FINISHED)) return;
    keyValueStorage.set(STORAGE.IS_ANDROID_NOTI_SETUP_FINISHED, true);
    trackAnswer(isGranted);
  });
  useEffect(() => {
    start().catch(report);
  }, []);

  const confirmExplanation = async () => {
    setNeedsExplanation(false);
    await tracking.request();
    trackAnswer(await run());
  };

  return {
    isNotificationAllowed,
    needsExplanation,
    confirmExplanation: () => confirmExplanation().catch(report),
  };
};

const report = (error: unknown) => errorUtils.capture({ error, message: 'permission run' });
