/*
 * Shows a single time capsule letter, opened or locked, and shares its card as a picture. The page
 * draws the background and header, and below them the data passes through three steps:
 * LoadedLetter gets the query reference, ChosenLetter picks the letter by the id in the page
 * params, and LetterOrganizer draws it. Whether the letter is open is settled once, on
 * LetterOrganizer's first render, so fresh text has to be loaded before that.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View, type ViewInstance } from 'react-native';
import type { PreloadedQuery } from 'react-relay';
import type { CoupleTimeCapsuleMemosQuery } from '#/__generated__/CoupleTimeCapsuleMemosQuery.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { SHARE_OPTIONS } from '#/app/config/constants';
import { SuspenseOrganizer } from '#/app/errors/SuspenseOrganizer';
import { useLoadedQuery } from '#/app/graphql/useLoadedQuery';
import { useCaptureAndShare } from '#/app/hooks/useCaptureAndShare';
import { usePageParams } from '#/app/routes/params';
import { ScreenName } from '#/app/routes/routeNames';
import { getNickname } from '#/operations/couple/partners';
import { coupleTimeCapsuleMemosQuery } from '#/operations/coupleTimeCapsule/CoupleTimeCapsule';
import { Button } from '#/ui/buttons/Button';
import { SubHeader } from '#/ui/headers/SubHeader';
import { ICONS } from '#/ui/pictures/icons';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { IMAGES } from '#/ui/pictures/memos';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { Picture } from '#/ui/views/Picture';
import { CoupleTimeCapsuleTemplate } from './CoupleTimeCapsuleTemplate';
import { timeCapsuleUtil } from './timeCapsuleUtil';
import { type Letter, useLetters } from './useLetters';

export function TimeCapsuleDetailPage() {
  const navigation = useNavigation();
  // The empty dependency list reports the visit once per mount, not again when the page renders
  // anew.
  useEffect(() => {
    track(EventKey.MEMO_DETAIL_ENTER, {
      memo_detail_type: 'page',
      previous_screen: ScreenName.COUPLE_MEMO_LIST_PAGE,
      memo_type: 'timeCapsule',
    });
  }, []);

  return (
    <BackgroundImageView edges={['top', 'left', 'right']}>
      <Picture source={IMAGES.TIME_CAPSULE_BACKGROUND} resizeMode="cover" style={styles.meadow} />
      <SubHeader
        title={LOGOTYPES.PAIRLO_LOGO}
        rightIcon={ICONS.LEAVE}
        onPressRight={() => navigation.goBack()}
      />
      <View style={styles.body}>
        <SuspenseOrganizer>
          <LoadedLetter />
        </SuspenseOrganizer>
      </View>
    </BackgroundImageView>
  );
}

/**
 * The list page sets shouldRefresh when the date has passed but the stored letter has no text.
 * Then 'network-only' is needed, since the store would hand out the same empty text again;
 * otherwise stored data will do.
 */
function LoadedLetter() {
  const { shouldRefresh } = usePageParams(ScreenName.TIME_CAPSULE_DETAIL_PAGE);
  const letters = useLoadedQuery<CoupleTimeCapsuleMemosQuery>(
    coupleTimeCapsuleMemosQuery,
    {},
    { fetchPolicy: shouldRefresh ? 'network-only' : 'store-or-network' },
  );
  return letters && <ChosenLetter queryRef={letters} />;
}

/**
 * The query brings the whole list, and the letter is looked up in it by id. If the id is not among
 * the letters, the body stays empty while the header still offers the way back.
 */
function ChosenLetter({ queryRef }: { queryRef: PreloadedQuery<CoupleTimeCapsuleMemosQuery> }) {
  const { id } = usePageParams(ScreenName.TIME_CAPSULE_DETAIL_PAGE);
  const letter = useLetters(queryRef).find((one) => one.id === id);
  return letter && <LetterOrganizer letter={letter} />;
}

function LetterOrganizer({ letter }: { letter: Letter }) {
  const { t } = useTranslation();
  const { mono700 } = usePairloTheme().theme.main.colors;
  // An empty text keeps the letter locked even after its date, so no blank sheet is shown. The
  // state has no setter: a letter whose countdown reaches zero on this page stays locked until the
  // component is mounted again.
  const { text, openAt, backgroundImage, writer } = letter;
  // A letter never bursts open before one's eyes.
  const [isOpened] = useState(
    () => text !== '' && timeCapsuleUtil.checkTimeCapsuleFeatureVisible({ dateRight: openAt }),
  );
  // The ref marks what is captured: the card alone, without the description and the button. Its
  // view has collapsable set to false, because Android may otherwise flatten a view that only does
  // layout, leaving nothing native to capture.
  const card = useRef<ViewInstance>(null);
  const [isCapturing, { captureAndShare }] = useCaptureAndShare(card, SHARE_OPTIONS);

  return (
    <>
      <View style={styles.middle}>
        <View ref={card} collapsable={false}>
          <CoupleTimeCapsuleTemplate
            memo={text}
            name={getNickname(writer)}
            date={openAt}
            isOpened={isOpened}
            frameIndex={backgroundImage}
          />
        </View>
      </View>
      <Typography variant="description" style={[styles.description, { color: mono700 }]}>
        {t(isOpened ? 'timeCapsule.confirmDesc2' : 'timeCapsule.confirmDesc1')}
      </Typography>
      <Button title={t('sp1203.buttonLeft')} disabled={isCapturing} onPress={captureAndShare} />
      <View style={styles.air} />
    </>
  );
}

/**
 * The meadow hangs on the bottom edge and takes its height from its width: in an area of 375 x 667
 * it is 812 high, and the upper 145 are cut off. In a taller area minHeight stretches it to the
 * full height.
 */
const styles = {
  // Low screens lose its sky, so that the letter box always stands above the text.
  meadow: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: 'auto',
    minHeight: '100%',
    aspectRatio: 375 / 812,
  },
  body: { flex: 1, alignItems: 'center' },
  middle: { flexGrow: 1, justifyContent: 'center', paddingVertical: 24 },
  air: { height: 72, flexShrink: 1 },
  description: { marginBottom: 22, marginHorizontal: 20 },
} as const;
