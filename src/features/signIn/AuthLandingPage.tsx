import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { ANALYTICS } from '#/app/analytics/eventNames';
import { USER_LINKS } from '#/app/config/constants';
import { JoinLater } from '#/app/routes/JoinLater';
import { defaultLanguage } from '#/locales/i18n';
import { googleAnalytics } from '#/platform/analytics';
import { openLink } from '#/platform/links';
import { IconButton } from '#/ui/buttons/IconButton';
import { HEADER_HEIGHT } from '#/ui/layout';
import { PageDots } from '#/ui/pager/PageDots';
import { StepPager } from '#/ui/pager/StepPager';
import { ICONS } from '#/ui/pictures/icons';
import { LANDING_PAGE_SPRITES_THIRD, LANDING_SPRITES_FIRST } from '#/ui/pictures/landing';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { OpacityAnimatedView } from '#/ui/views/OpacityAnimatedView';
import { LandingGif } from './LandingGif';
import { LandingSprite } from './LandingSprite';
import { LandingTemplate } from './LandingTemplate';
import { LoginPage } from './LoginPage';
import { Logo } from './Logo';

const LOGIN_SLIDE = 3;
const loadConsentCheck = async () =>
  (await import('#/features/consent/ConsentCheck')).LandingConsentCheck;

/** Three slides tell what Pairlo is, the fourth signs in. */
export function AuthLandingPage() {
  const { t } = useTranslation();
  const [slide, setSlide] = useState(0);

  const handlePressTutorial = () => {
    googleAnalytics.logEvent(ANALYTICS.landing_faqIcon_press, { status: defaultLanguage });
    openLink(USER_LINKS.FAQ[defaultLanguage]);
  };

  return (
    <BackgroundImageView edges={['top']}>
      <View style={styles.header}>
        {slide === LOGIN_SLIDE ? (
          <OpacityAnimatedView key="help" style={styles.help}>
            <IconButton
              source={ICONS.TUTORIAL}
              onPress={handlePressTutorial}
              aria-label={t('sp0801.faq')}
            />
          </OpacityAnimatedView>
        ) : (
          <OpacityAnimatedView key="logo" style={styles.logo}>
            <Logo style={styles.lettering} />
          </OpacityAnimatedView>
        )}
      </View>
      <StepPager step={slide} onChangeStep={setSlide} canSwipe>
        <LandingTemplate
          mainContent={<LandingSprite sprite={LANDING_SPRITES_FIRST[defaultLanguage]} />}
          bottomText={t('sp0002.firstBottom')}
        />
        <LandingTemplate mainContent={<LandingGif />} bottomText={t('sp0002.secondBottom')} />
        <LandingTemplate
          mainContent={<LandingSprite sprite={LANDING_PAGE_SPRITES_THIRD} />}
          topText={t('sp0002.thirdTop')}
          bottomText={t('sp0002.thirdBottom')}
          styles={{ topText: styles.thirdTop }}
        />
        <LoginPage />
      </StepPager>
      <PageDots count={LOGIN_SLIDE + 1} page={slide} onPress={setSlide} />
      <JoinLater load={loadConsentCheck} props={{ isSigningIn: slide === LOGIN_SLIDE }} />
    </BackgroundImageView>
  );
}

const styles = {
  header: { height: HEADER_HEIGHT, flexDirection: 'row', paddingHorizontal: 10 },
  logo: { alignItems: 'center', justifyContent: 'center' },
  lettering: { height: 34 },
  help: { alignItems: 'flex-end', justifyContent: 'center' },
  thirdTop: { marginTop: 31 },
} as const;
