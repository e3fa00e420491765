import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import type { ImageSourcePropType } from 'react-native';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import type { TextKey } from '#/locales/i18n';
import { IMAGES } from '#/ui/pictures/kinlog';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import type { TypographyVariant } from '#/ui/theme/typography';
import { FittedColumn, Rest, Space } from '#/ui/views/FittedColumn';
import { Picture } from '#/ui/views/Picture';

/** The day on which everything began. */
export function KinlogTutorialStep1() {
  return (
    <Step>
      <Line text="kinlog.tutorialFirstDay" variant="title3Bold" />
      <Drawing source={IMAGES.KINLOG_TUTORIAL_START} width={275} height={275} space={58} />
      <Line text="kinlog.tutorialRemember" variant="body1Regular" space={30} />
      <Line text="kinlog.tutorialFourthTab" variant="description" space={58} spaceBelow={20} />
    </Step>
  );
}

/** The timeline. */
export function KinlogTutorialStep2() {
  const { mono900 } = usePairloTheme().theme.main.colors;
  return (
    <Step>
      <Line text="kinlog.tutorialFromFirstTimeToday" variant="body1Regular" />
      <Line text="kinlog.tutorialTimelineBoth" variant="title3Bold" space={8} />
      <TutorialImageByLocale />
      <Line text="kinlog.tutorialTip" variant="description" space={50} color={mono900} />
    </Step>
  );
}

/** The month. */
export function KinlogTutorialStep3() {
  return (
    <Step>
      <Line text="kinlog.tutorialPetCalendar" variant="body1Regular" />
      <Line text="kinlog.tutorialKinlog" variant="title3Bold" space={8} />
      <Drawing source={IMAGES.KINLOG_TUTORIAL_2} width={340} height={420} space={20} />
      <Line text="kinlog.tutorialTip3" variant="description" space={50} color="black" />
    </Step>
  );
}

/** The pet's own diary. */
export function KinlogTutorialStep4() {
  return (
    <Step>
      <Line text="kinlog.tutorialPetDrawing" variant="title3Bold" />
      <Drawing source={IMAGES.KINLOG_TUTORIAL_MAIN} width={275} height={263} space={28} />
      <Line text="kinlog.tutorialYourStories" variant="body1Regular" space={55} spaceBelow={47} />
    </Step>
  );
}

const LETTERED: Record<string, ImageSourcePropType> = {
  ko: IMAGES.KINLOG_TUTORIAL_1_KO,
  ja: IMAGES.KINLOG_TUTORIAL_1_JA,
  tw: IMAGES.KINLOG_TUTORIAL_1_TW,
};

function TutorialImageByLocale() {
  const coupleLocale = useGlobalStore((state) => state.coupleLocale);
  const source = LETTERED[coupleLocale] ?? IMAGES.KINLOG_TUTORIAL_1_EN;
  return <Drawing source={source} width={340} height={420} space={20} />;
}

function Step({ children }: { children: ReactNode }) {
  return (
    <FittedColumn minHeight={380}>
      <Rest />
      {children}
      <Rest />
    </FittedColumn>
  );
}

type LineProps = {
  text: TextKey;
  variant: TypographyVariant;
  /** Above it. */
  space?: number;
  spaceBelow?: number;
  color?: string;
};

function Line({ text, variant, space = 0, spaceBelow = 0, color }: LineProps) {
  const { t } = useTranslation();
  const { mono800 } = usePairloTheme().theme.main.colors;
  return (
    <>
      <Space height={space} />
      <Typography variant={variant} style={{ color: color ?? mono800 }}>
        {t(text)}
      </Typography>
      <Space height={spaceBelow} />
    </>
  );
}

type DrawingProps = { source: ImageSourcePropType; width: number; height: number; space: number };

/** On low screens it gets smaller. */
function Drawing({ source, width, height, space }: DrawingProps) {
  return (
    <>
      <Space height={space} />
      <Picture
        source={source}
        resizeMode="contain"
        style={{
          width,
          maxWidth: '100%',
          aspectRatio: width / height,
          height: 'auto',
          flexShrink: 1,
        }}
      />
    </>
  );
}
