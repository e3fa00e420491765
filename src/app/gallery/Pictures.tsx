/*
 * Lays out the app's tables of pictures, one section for each table and one captioned specimen for
 * each picture. All tables are first brought into the same shape, names to sources, when the
 * module loads. The component then only walks through them and works out each size from the chosen
 * zoom.
 */
import { useState } from 'react';
import type { ImageSourcePropType } from 'react-native';
import * as byLanguage from '#/ui/pictures/byLanguage';
import * as calendar from '#/ui/pictures/calendar';
import { IMAGES as COUPLE } from '#/ui/pictures/couple';
import { IMAGES as DIARY } from '#/ui/pictures/diary';
import { DORMANT_IMAGES } from '#/ui/pictures/dormant';
import { GIFS } from '#/ui/pictures/gifs';
import { ICONS } from '#/ui/pictures/icons';
import { IMAGES, OBJET_DEFAULT_IMAGES } from '#/ui/pictures/images';
import { IMAGES as KINLOG } from '#/ui/pictures/kinlog';
import { LANDING_IMAGE_SECOND } from '#/ui/pictures/landing';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { IMAGES as MEMOS } from '#/ui/pictures/memos';
import { IMAGES as PET_MEAL } from '#/ui/pictures/petMeal';
import { IMAGES as PET_SKINS } from '#/ui/pictures/petSkins';
import { IMAGES as SHOP } from '#/ui/pictures/shop';
import { IMAGE_EMOTION_BASIC } from '#/ui/pictures/sprites';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';
import { Chips } from './Chips';
import { Section, Specimen } from './Specimen';

type Pictures = Record<string, ImageSourcePropType>;
const topics: Record<string, Pictures> = {
  COUPLE,
  DIARY,
  MEMOS,
  SHOP,
  PET_SKINS,
  PET_MEAL,
  KINLOG,
};
/** Each topic's table holds the shared pictures, too. */
const ownOf = (pictures: Pictures): Pictures =>
  Object.fromEntries(Object.entries(pictures).filter(([name]) => !(name in IMAGES)));

/**
 * The keys become the titles of the sections, in this order. The topics are cut down to their own
 * pictures, so that a shared one shows under `IMAGES` only and not again in each of them. Each
 * export of `byLanguage` becomes a table itself, so it has to map names to pictures, and one named
 * like a table above would replace it.
 */
const TABLES: Record<string, Pictures> = {
  IMAGES,
  ...Object.fromEntries(Object.entries(topics).map(([topic, table]) => [topic, ownOf(table)])),
  CALENDAR_IMAGES: calendar.CALENDAR_IMAGES,
  CALENDAR_ICONS: calendar.CALENDAR_ICONS,
  CALENDAR_MONTH_IMAGE: Object.fromEntries(calendar.CALENDAR_MONTH_IMAGE.entries()),
  CALENDAR_WEEK_IMAGE: Object.fromEntries(calendar.CALENDAR_WEEK_IMAGE.entries()),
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
/**
 * The zoom is read from the label with `parseInt`, so each has to begin with its number.
 */
const ZOOMS = ['1 ×', '2 ×', '3 ×'];
const PIXELS_FOR_EACH_UNIT = 3;

export function Pictures() {
  const { colors } = usePairloTheme().theme.main;
  const [zoom, setZoom] = useState('1 ×');
  // A picture 300 wide at '2 ×' gets 300 × 2 / 3 = 200. One too wide for its place is held by
  // `maxWidth`, and the aspect ratio lets its height shrink along.
  const sizeOf = (source: ImageSourcePropType) => {
    const { width = 0, height = 0 } = source as { width?: number; height?: number };
    const scale = Number.parseInt(zoom, 10) / PIXELS_FOR_EACH_UNIT;
    return { width: width * scale, maxWidth: '100%', aspectRatio: width / height } as const;
  };
  // Tinting goes by the picture's name alone, whichever table it is in. The height is left
  // undefined so that the aspect ratio sets it.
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
