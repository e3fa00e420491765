import type { ImageSourcePropType } from 'react-native';
import type { TextKey } from '#/locales/i18n';
import { ICONS } from '#/ui/pictures/icons';
import { IMAGES } from '#/ui/pictures/images';

type Kind = {
  icon: ImageSourcePropType;
  /** What has none can't be used. The server's own words go before them. */
  words?: { title: TextKey; description: TextKey };
  /** Its title tells what is in it, not how many there are. */
  isGift?: true;
};

const KINDS: Partial<Record<string, Kind>> = {
  PAIRLO_TIME_TICKET: {
    icon: IMAGES.PAIRLO_TIME,
    words: {
      title: 'item.itemPairloTimeTicketTitle',
      description: 'item.itemPairloTimeTicketBody',
    },
  },
  QNA_TICKET: {
    icon: ICONS.QUESTION_TICKET,
    words: { title: 'item.questionTitle', description: 'item.questionBody' },
  },
  PEBBLE_TICKET: {
    icon: IMAGES.PEBBLE,
    words: { title: 'item.pebbleTitle', description: 'item.pebbleBody' },
    isGift: true,
  },
  RUBY_TICKET: {
    icon: IMAGES.RUBY,
    words: { title: 'item.gemTitle', description: 'item.gemBody' },
    isGift: true,
  },
  PAIRLO_GOLD_TICKET: { icon: IMAGES.PAIRLO_GOLD },
};

/** Another kind may come before this app knows it. */
export const kindOf = ({ type }: { type: string }): Kind => KINDS[type] ?? { icon: IMAGES.STAR };
