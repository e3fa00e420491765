import { useState } from 'react';
import type { ImageSourcePropType } from 'react-native';
import * as byLanguage from '../../ui/pictures/byLanguage';
import { DORMANT_IMAGES } from '../../ui/pictures/dormant';
import { GIFS } from '../../ui/pictures/gifs';
import { ICONS } from '../../ui/pictures/icons';
import { IMAGES, OBJET_DEFAULT_IMAGES } from '../../ui/pictures/images';
import { LANDING_IMAGE_SECOND } from '../../ui/pictures/landing';
import { LOGOTYPES } from '../../ui/pictures/logotypes';
import { IMAGE_EMOTION_BASIC } from '../../ui/pictures/sprites';
import { usePairloTheme } from '../../ui/theme/PairloThemeProvider';
import { Picture } from '../../ui/views/Picture';
import { Chips } from './Chips';
import { Section, Specimen } from './Specimen';

const TABLES: Record<string, Record<string, ImageSourcePropType>> = {
  IMAGES,
  ICONS,
  LOGOTYPES,
  IMAGE_EMOTION_BASIC,
  OBJET_DEFAULT_IMAGES,
  GIFS,
  LANDING_IMAGE_SECOND,
  DORMANT_IMAGES,
  ...byLanguage,
};
/** Drawn to be tinted, or white. */
const TINTED = [
  'BUTTON',
  'BUTTON_OUTLINED_LARGE',
  'BUTTON_OUTLINED_MEDIUM',
  'INPUT_LINE',
  'BACKGROUND_TEXT_BOX',
  'CIRCLE_OUTLINED',
  'LOOSE_EDGE',
  'FACEBOOK',
  'LINE',
];
const ZOOMS = ['1 ×', '2 ×', '3 ×'];
const PIXELS_FOR_EACH_UNIT = 3;

export function Pictures() {
  const { colors } = usePairloTheme().theme.main;
  const [zoom, setZoom] = useState('1 ×');
  const sizeOf = (source: ImageSourcePropType) => {
    const { width = 0, height = 0 } = source as { width?: number; height?: number };
    const scale = Number.parseInt(zoom, 10) / PIXELS_FOR_EACH_UNIT;
    return { width: width * scale, maxWidth: '100%', aspectRatio: width / height } as const;
  };
  return (
    <>
      <Chips names={ZOOMS} chosen={zoom} onChoose={setZoom} />
      {Object.entries(TABLES).map(([title, pictures]) => (
        <Section key={title} title={title}>
          {Object.entries(pictures).map(([name, source]) => (
            <Specimen key={name} name={name}>
              <Picture
                source={source}
                resizeMode="contain"
                tintColor={TINTED.includes(name) ? colors.button500 : undefined}
                style={[sizeOf(source), { height: undefined }]}
              />
            </Specimen>
          ))}
        </Section>
      ))}
    </>
  );
}
