/*
 * Tells the couple where their latest question stands and offers the way on. Connected with a
 * question, they see who has answered and the title of the question; otherwise a line about
 * connecting takes that place. The buttons depend on the connection alone: the one to the
 * questions is there in both cases, and the one to connect joins it while there is no connection.
 */
import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { UserMetadataQuery$data } from '../../__generated__/UserMetadataQuery.graphql';
import { NavigatorName, ScreenName } from '../../app/navigation/routeNames';
import { stringUtil } from '../../app/utils/stringUtil';
import { Button } from '../../ui/buttons/Button';
import { Typography } from '../../ui/text/Typography';
import { usePairloTheme } from '../../ui/theme/PairloThemeProvider';

/**
 * Taken from the query's own type, so a change in the query shows up here when types are checked.
 */
type Question = NonNullable<UserMetadataQuery$data['coupleStatus']>['lastQna']['qna'];

/**
 * Translation keys by answerStatus, so ONLY_ME reads 'home.answeredByMe'. The partner's name is
 * handed to each of the four texts.
 */
const ANSWERED = {
  NOBODY: 'home.answeredByNobody',
  ONLY_ME: 'home.answeredByMe',
  ONLY_PARTNER: 'home.answeredByPartner',
  BOTH: 'home.answeredByBoth',
};

type Props = { question: Question; partnerName: string; isConnected: boolean };

/** What there is to do next, and the way there. */
export function TodayBox({ question, partnerName, isConnected }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // The question button is primary once connected and outlined before, which leaves the emphasis
  // to the connect button above it.
  const { colors } = usePairloTheme().theme.main;

  return (
    <View style={styles.box}>
      {isConnected && question ? (
        <>
          <Typography variant="body2Regular" style={{ color: colors.mono600 }}>
            {t(ANSWERED[question.answerStatus], { partner: partnerName })}
          </Typography>
          <Typography variant="title3Bold">{stringUtil.sanitize(question.title)}</Typography>
        </>
      ) : (
        <Typography variant="title3Regular">{t('home.needConnect')}</Typography>
      )}
      <View style={styles.buttons}>
        {!isConnected && (
          <Button
            title={t('home.connect')}
            onPress={() => navigation.navigate(ScreenName.COUPLE_CONNECT_PAGE)}
          />
        )}
        <Button
          title={t('home.openQuestion')}
          variant={isConnected ? 'primary' : 'outlined'}
          onPress={() => navigation.navigate(NavigatorName.QNA_STACK)}
        />
      </View>
    </View>
  );
}

const styles = {
  box: { alignItems: 'center', gap: 6, paddingHorizontal: 20, paddingBottom: 28 },
  buttons: { gap: 14, marginTop: 18 },
} as const;
