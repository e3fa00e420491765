import { commitMutation, type IEnvironment } from 'relay-runtime';
import type { AppInitQuery$data } from '#/__generated__/AppInitQuery.graphql';
import type { UserUpdateDeviceInfoMutation } from '#/__generated__/UserUpdateDeviceInfoMutation.graphql';
import { analyticsHub } from '#/app/analytics/analyticsHub';
import { ALL_CLIENTS } from '#/app/analytics/clients';
import { IS_INTERNAL_TEST } from '#/app/config/constants';
import { API_URLS, type DeploymentEnvironment } from '#/app/config/deploymentEnvironment';
import { createGraphqlEnvironment, invalidateGraphqlStore } from '#/app/graphql/environment';
import { AndroidChannelLevel, notificationService } from '#/app/notifications/notificationService';
import { appVersionUtil } from '#/app/updates/appVersionUtil';
import { defaultLanguage, i18n, toLanguageCode } from '#/locales/i18n';
import { userUpdateDeviceInfoMutation } from '#/operations/user/User';
import { crashReporter } from '#/platform/crashReporter';
import { device } from '#/platform/device';
import { widgets } from '#/platform/widgets';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';
import { type ActiveUser, toAnalyticsUser } from './analyticsUser';
import { emptyUserStores } from './createUserStore';
import { premiumUtil } from './premiumUtil';
import { useGlobalStore } from './useGlobalStore';

const notificationChannels = [
  { channelId: 'kinlog', channelName: 'KinLog Channel' },
  { channelId: 'timeCapsule', channelName: 'TimeCapsule Channel' },
  { channelId: 'dormant', channelName: 'Dormant Channel' },
];

const initializeGraphqlEnvironment = (
  deploymentEnv?: DeploymentEnvironment,
  sessionToken?: string,
) => {
  invalidateGraphqlStore();
  const { graphql } = API_URLS[deploymentEnv ?? (IS_INTERNAL_TEST ? 'DEVELOPMENT' : 'PRODUCTION')];
  return createGraphqlEnvironment({ url: graphql, sessionToken, endSession });
};

/** What every screen is drawn with: the couple's language and membership. */
const applyCouple = async ({ couple }: ActiveUser) => {
  const coupleLocale = toLanguageCode(couple.locale);
  useGlobalStore.setState({
    coupleLocale,
    isPremiumCouple: premiumUtil.checkPremiumCouple(couple.premiumDeadline),
    coupleStartDate: couple.startDate ?? undefined,
  });
  if (i18n.language !== coupleLocale) await i18n.changeLanguage(coupleLocale);
};

type SessionStart = { environment: IEnvironment; data: AppInitQuery$data };

/** Prepares what depends on the couple: its language and membership, reward amounts, reports and analytics. */
const initialize = async ({ environment, data: { me, config } }: SessionStart) => {
  if (me?.subset.__typename !== 'ActiveUserSubset') return;
  const user = me.subset;

  if (config) {
    keyValueStorage.set(STORAGE.ATTENDANCE_PEBBLE, config.attendancePebble);
    keyValueStorage.set(STORAGE.PET_MEAL_PEBBLE, config.petMealPebble);
    keyValueStorage.setObject(STORAGE.PET_MEAL_CONFIG, config.feedPetMeal);
  }

  crashReporter.setUser({
    id: me.id,
    coupleCode: user.couple.uniqueCode ?? undefined,
    locale: toLanguageCode(user.couple.locale),
  });
  await applyCouple(user);

  for (const channel of notificationChannels)
    await notificationService.initializeAndroidChannel({
      ...channel,
      importance: AndroidChannelLevel.HIGH,
    });
  await analyticsHub.setUser({ user: toAnalyticsUser(me, user), clients: ALL_CLIENTS });
  await reportDevice(environment, user.deviceInfo);
};

/** Tells the server of a new phone or version. Nobody waits for it; the next start tries again. */
const reportDevice = async (environment: IEnvironment, known: ActiveUser['deviceInfo']) => {
  const { model, systemName, systemVersion, isEmulator } = device;
  const appVersion = (await appVersionUtil.getAppVersionWithOta()) ?? device.appVersion;
  const current = { model, systemName, systemVersion, appVersion, isEmulator };

  const names = Object.keys(current) as (keyof typeof current)[];
  if (names.every((name) => known?.[name] === current[name])) return;
  commitMutation<UserUpdateDeviceInfoMutation>(environment, {
    mutation: userUpdateDeviceInfoMutation,
    variables: { input: current },
    onError() {},
  });
};

/** Forgets the session and whatever is the couple's own on this phone. */
const cleanup = async () => {
  analyticsHub.resetUser(ALL_CLIENTS).catch(() => {});
  crashReporter.unsetUser();
  // With the session token go the screens.
  keyValueStorage.safeClearAll();
  // Else the reminders of this couple show to the phone's next user.
  notificationService.cancelAllTriggerNotifications().catch(() => {});
  emptyUserStores();
  await i18n.changeLanguage(defaultLanguage);
  invalidateGraphqlStore();
};

/** `cleanup`, and nothing of the couple left on the home screen either. */
const endSession = async () => {
  await cleanup();
  await widgets.clear();
  await widgets.reloadAllWidgets();
};

export const appUtil = {
  initializeGraphqlEnvironment,
  applyCouple,
  initialize,
  cleanup,
  endSession,
};
