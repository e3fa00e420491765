import { Suspense } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { EXTERNAL_LINK, IS_INTERNAL_TEST } from '#/app/config/constants';
import { branch } from '#/app/routes/branch';
import { providerNameKey } from '#/app/session/providerNameKey';
import { defaultLanguage } from '#/locales/i18n';
import { Alert } from '#/platform/alert';
import { openLink } from '#/platform/links';
import { STORAGE } from '#/storage/storageKeys';
import { useStoredString } from '#/storage/useStored';
import { Touchable } from '#/ui/buttons/Touchable';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { FittedColumn, Rest, Space } from '#/ui/views/FittedColumn';
import { Logo } from './Logo';
import { SocialLoginOrganizer } from './SocialLoginOrganizer';

const EnvironmentButton = branch(
  async () => (await import('./EnvironmentButton')).EnvironmentButton,
);

export function LoginPage() {
  const { t } = useTranslation();
  const { colors } = usePairloTheme().theme.main;
  const [lastLogin] = useStoredString(STORAGE.LATEST_LOGIN);
  const lastLoginName = providerNameKey(lastLogin);

  const handleLastLoginInfo = () => {
    if (defaultLanguage === 'ko') openLink(EXTERNAL_LINK.LOGIN_FAQ.ko);
    else Alert.alert(t('sp0003.prevLoginAlertTitle'), t('sp0003.prevLoginAlertBody'));
  };

  return (
    <FittedColumn minHeight={420}>
      <Space height={68} />
      <Rest />
      <Logo style={styles.logo} />
      <Rest />
      <View style={styles.hint}>
        {lastLoginName && (
          <Touchable
            activeOpacity={0.7}
            onPress={handleLastLoginInfo}
            style={[styles.lastLogin, { borderBottomColor: colors.mono800 }]}
          >
            <Typography variant="body2Bold" style={styles.lastLoginText}>
              {t('sp0003.prevLogin', { account_type: t(lastLoginName) })}
            </Typography>
          </Touchable>
        )}
      </View>
      {IS_INTERNAL_TEST && (
        <View style={styles.environment}>
          <Suspense fallback={null}>
            <EnvironmentButton />
          </Suspense>
        </View>
      )}
      <Space height={50} />
      <SocialLoginOrganizer />
      <Space height={42} />
    </FittedColumn>
  );
}

const styles = {
  logo: { width: 240, height: 60 },
  hint: { minHeight: 30, marginTop: 8 },
  environment: { marginTop: 20 },
  lastLogin: { borderBottomWidth: 1 },
  lastLoginText: { lineHeight: 21 },
} as const;
