import { IS_INTERNAL_TEST } from '#/app/config/constants';
import { SENTRY } from '#/app/config/serviceKeys';
import { BREADCRUMB_CATEGORY, type Breadcrumb, crashReporter } from '#/platform/crashReporter';
import { device } from '#/platform/device';
import { stringUtil } from '#/utils/stringUtil';

/** Names of variables whose value lets others act as the user. */
const SECRETS = ['idToken', 'accessToken', 'fcmToken', 'purchaseReceipt', 'purchaseToken'];

const withoutSecrets = (variables: object): Record<string, unknown> =>
  JSON.parse(
    JSON.stringify(variables, (name, value) => (SECRETS.includes(name) ? undefined : value)),
  );

/** What a request leaves in a crash report: no secrets, and of the couple's texts two letters. */
export const beforeBreadcrumb = (breadcrumb: Breadcrumb): Breadcrumb => {
  const { category, data } = breadcrumb;
  if (category !== BREADCRUMB_CATEGORY.NETWORK_START || !data?.variables) return breadcrumb;
  const { variables, ...rest } = data;
  if (data.name === 'UserSignInMutation') return { ...breadcrumb, data: rest };
  return {
    ...breadcrumb,
    data: {
      ...rest,
      variables: stringUtil.maskObjectStrings({
        obj: withoutSecrets(variables),
        maskKeys: ['text'],
      }),
    },
  };
};

export const startCrashReports = () => {
  const { packageName, appVersion, buildNumber } = device;
  crashReporter.init({
    dsn: SENTRY.DSN,
    environment: IS_INTERNAL_TEST ? 'development' : 'production',
    release: `${packageName}@${appVersion}+${buildNumber}`,
    dist: String(buildNumber),
    sampleRate: 0.25,
    tracesSampleRate: 0.5,
    enableTracing: true,
    // It would show the couple's words.
    attachScreenshot: false,
    beforeBreadcrumb,
  });
};
