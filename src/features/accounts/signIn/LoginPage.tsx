import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { EXTERNAL_LINK } from '../../../app/config/constants';
import { defaultLanguage } from '../../../app/language/i18n';
import { Alert } from '../../../platform/alert';
import { openLink } from '../../../platform/links';
import { Touchable } from '../../../ui/buttons/Touchable';
import { LOGOTYPES } from '../../../ui/pictures/logotypes';
import { Typography } from '../../../ui/text/Typography';
import { usePairloTheme } from '../../../ui/theme/PairloThemeProvider';
import { Picture } from '../../../ui/views/Picture';
import { SocialLoginOrganizer } from './SocialLoginOrganizer';
import { socialLogin } from './socialLogin';

export function LoginPage() {
  const { t } = useTranslation();
  const { colors } = usePairloTheme().theme.main;
  const lastLogin = socialLogin.getLastLoginTypeString();

  const handleLastLoginInfo = () => {
    if (defaultLanguage === 'ko') openLink(EXTERNAL_LINK.LOGIN_FAQ.ko);
    else Alert.alert(t('sp0003.prevLoginAlertTitle'), t('sp0003.prevLoginAlertBody'));
  };

  return (
    <View style={styles.page}>
      <View style={styles.upper}>
        <Picture
          source={LOGOTYPES.PAIRLO_LOGO}
          resizeMode="contain"
          label="Pairlo"
          style={styles.logo}
        />
      </View>
      <View style={styles.hint}>
        {lastLogin && (
          <Touchable
            activeOpacity={0.7}
            onPress={handleLastLoginInfo}
            style={[styles.lastLogin, { borderBottomColor: colors.mono800 }]}
          >
            <Typography variant="body2Bold">
              {t('sp0003.prevLogin', { account_type: lastLogin })}
            </Typography>
          </Touchable>
        )}
      </View>
      <SocialLoginOrganizer />
    </View>
  );
}

const styles = {
  page: { flex: 1, paddingBottom: 64 },
  upper: { flex: 1, alignItems: 'center', justifyContent: 'center', top: 30 },
  logo: { width: 240, height: 60 },
  hint: { minHeight: 30, marginBottom: 50, alignItems: 'center' },
  lastLogin: { borderBottomWidth: 1 },
} as const;
