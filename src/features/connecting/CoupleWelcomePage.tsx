/*
 * Greets two newly connected partners by name and leads on to the home page. Both names arrive as
 * page parameters, so no query is made here and whoever opens the page must have them ready. The
 * header is given no leave icon; the confirm button goes on by dispatching the shared toHome
 * action.
 */
import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { usePageParams } from '#/app/routes/params';
import { ScreenName } from '#/app/routes/routeNames';
import { toHome } from '#/app/routes/stackActions';
import { Button } from '#/ui/buttons/Button';
import { SubHeader } from '#/ui/headers/SubHeader';
import { useDimensions } from '#/ui/hooks/useDimensions';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { SPRITE_IMAGES } from '#/ui/pictures/sprites';
import { LoopingSprite } from '#/ui/sprites/LoopingSprite';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { FittedColumn, Rest, Space } from '#/ui/views/FittedColumn';

export function CoupleWelcomePage() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { myNickname, partnerNickname } = usePageParams(ScreenName.COUPLE_WELCOME_PAGE);
  // The sprite grows with this width, by a factor of 2 / 3.4: a width of 340 gives a sprite 200
  // wide.
  const { width } = useDimensions();
  const { colors } = usePairloTheme().theme.main;

  return (
    <BackgroundImageView edges={['top', 'left', 'right']}>
      <SubHeader title={LOGOTYPES.PAIRLO_LOGO} />
      <FittedColumn minHeight={480}>
        <Space height={40} />
        <Typography variant="title3Bold" style={{ color: colors.mono700 }}>
          {t('sp0208.welcomeHeader1')}
        </Typography>
        <Typography variant="title1Bold" role="heading">
          {t('sp0208.welcomeHeader2')}
        </Typography>
        <Space height={40} />
        <LoopingSprite sprite={SPRITE_IMAGES.COUPLE_CONNECT} width={(width * 2) / 3.4} />
        <Space height={46} />
        <View style={styles.couple}>
          <Typography variant="title1Bold" textAlign="right" style={styles.nickname}>
            {myNickname}
          </Typography>
          <Text style={styles.heart}>💘</Text>
          <Typography variant="title1Bold" textAlign="left" style={styles.nickname}>
            {partnerNickname}
          </Typography>
        </View>
        <Space height={14} />
        <Typography variant="body1Regular">{t('welcome.welcomeText')}</Typography>
        <Rest />
        <Button title={t('common.confirm')} onPress={() => navigation.dispatch(toHome)} />
        <Space height={72} />
      </FittedColumn>
    </BackgroundImageView>
  );
}

/**
 * The row stretches across the column, and both names take an equal share of what the heart and
 * the gaps leave. This keeps the heart in the middle even when one name is much longer than the
 * other; the first name is aligned right and the second left, so both sit close to it.
 */
const styles = {
  couple: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 20,
  },
  // Korean ones would else stay on one line.
  nickname: { flex: 1, minWidth: 0 },
  heart: { fontSize: 20, lineHeight: 30 },
} as const;
