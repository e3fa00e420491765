import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { ANALYTICS } from '../../app/analytics/eventNames';
import { USER_LINKS } from '../../app/config/constants';
import { defaultLanguage } from '../../locales/i18n';
import { googleAnalytics } from '../../platform/analytics';
import { openLink } from '../../platform/links';
import { IconButton } from '../../ui/buttons/IconButton';
import { HEADER_HEIGHT } from '../../ui/layout';
import { ICONS } from '../../ui/pictures/icons';
import { BackgroundImageView } from '../../ui/views/BackgroundImageView';
import { OpacityAnimatedView } from '../../ui/views/OpacityAnimatedView';
import { LoginPage } from './LoginPage';

export function AuthLandingPage() {
  const { t } = useTranslation();

  const handlePressTutorial = () => {
    googleAnalytics.logEvent(ANALYTICS.landing_faqIcon_press, { status: defaultLanguage });
    openLink(USER_LINKS.FAQ[defaultLanguage]);
  };

  return (
    <BackgroundImageView edges={['top']}>
      <View style={styles.header}>
        <OpacityAnimatedView style={styles.help}>
          <IconButton
            source={ICONS.TUTORIAL}
            onPress={handlePressTutorial}
            aria-label={t('sp0701.sectionTitle')}
          />
        </OpacityAnimatedView>
      </View>
      <LoginPage />
    </BackgroundImageView>
  );
}

const styles = {
  header: {
    height: HEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: 10,
  },
  help: { flexGrow: 0, flexBasis: 'auto' },
} as const;
