import type { ImageSourcePropType } from 'react-native';
import type { TextKey } from '#/locales/i18n';
import { ICONS } from '#/ui/pictures/icons';
import { IMAGES } from '#/ui/pictures/images';

type Benefit = {
  icon: ImageSourcePropType;
  title: TextKey;
  description: TextKey;
  /** Its own colours stay. */
  isColoured?: true;
};

export const benefits: readonly Benefit[] = [
  { icon: ICONS.HOME, title: 'sp1001.featureGold', description: 'sp1001.featureGoldDescription' },
  {
    icon: ICONS.AD2,
    title: 'sp1001.featureRemoveAd',
    description: 'sp1001.featureRemoveAdDescription',
    isColoured: true,
  },
  {
    icon: ICONS.EDIT,
    title: 'sp1001.featureTextLimit',
    description: 'sp1001.featureTextLimitDescription',
  },
  {
    icon: ICONS.REPORT,
    title: 'sp1001.emotionDiaryAdd',
    description: 'sp1001.emotionDiaryAddDescription',
  },
  {
    icon: ICONS.KOK,
    title: 'sp1001.featureForkLimit',
    description: 'sp1001.featureForkLimitDescription',
  },
  {
    icon: IMAGES.PAIRLO_TIME,
    title: 'sp1001.featurePairloTimeTicket',
    description: 'sp1001.featurePairloTimeTicketDescription',
  },
  {
    icon: ICONS.OUR_PAGE,
    title: 'sp1001.featureDataRecover',
    description: 'sp1001.featureDataRecoverDescription',
  },
  {
    icon: ICONS.INFO,
    title: 'purchase.disclaimerTitle',
    description: 'sp1001.disclaimerDesc',
    isColoured: true,
  },
];
