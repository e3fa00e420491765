/*
 * Lays out the frame that several naming slides share: a header with the logo, then a column of
 * title, picture, subtext and buttons. The slides bring words, picture and buttons and keep their
 * own logic; the frame holds no state.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SubHeader } from '#/ui/headers/SubHeader';
import { ICONS } from '#/ui/pictures/icons';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { Typography } from '#/ui/text/Typography';
import type { TypographyVariant } from '#/ui/theme/typography';
import { FittedColumn, Space } from '#/ui/views/FittedColumn';

type Props = {
  title: string;
  titleVariant?: TypographyVariant;
  subtext: string;
  /**
   * Without it the header has neither icon nor handler, since `onBack && ICONS.BACK` is then
   * undefined.
   */
  onBack?: () => void;
  buttons: ReactNode;
  /** What there is to see, 300 by 300. */
  children: ReactNode;
};

/** The desk of the registry: words above and below a picture, and the way on. */
export function InitialSideTemplate({
  title,
  titleVariant = 'title3Bold',
  subtext,
  onBack,
  buttons,
  children,
}: Props) {
  return (
    <>
      <SubHeader
        title={LOGOTYPES.PAIRLO_LOGO}
        leftIcon={onBack && ICONS.BACK}
        onPressLeft={onBack}
      />
      <FittedColumn minHeight={510}>
        <View style={styles.title}>
          <Typography variant={titleVariant} role="heading">
            {title}
          </Typography>
        </View>
        <View style={styles.picture}>{children}</View>
        <View style={styles.subtext}>
          <Typography variant="body1Regular">{subtext}</Typography>
        </View>
        <Space height={79} />
        {buttons}
        <Space height={38} />
      </FittedColumn>
    </>
  );
}

/**
 * `flexBasis` is the wanted height and `minHeight` the floor: the title can shrink from 144 to
 * 122, the picture from 300 to 276, the subtext from 79 to 46. Together they give up at most 22 +
 * 24 + 33 = 79.
 */
const styles = {
  title: { flexBasis: 144, flexShrink: 1, minHeight: 122, justifyContent: 'center' },
  // On low screens it gives up the air around it.
  picture: {
    width: 300,
    flexBasis: 300,
    flexShrink: 1,
    minHeight: 276,
    alignItems: 'center',
    justifyContent: 'center',
  },
  subtext: { flexBasis: 79, flexShrink: 1, minHeight: 46, justifyContent: 'center' },
} as const;
