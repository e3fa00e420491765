/*
 * Shows a row whose button plays a rewarded ad and whose popup then hands over the pebbles. A
 * press starts the ad, `onRewarded` opens the popup, and confirming it sends the mutation and
 * lowers the shared count. The count from `useRemainAdCount` goes into `useAdReward`, so that a
 * lost answer can be checked against it. The button stays disabled until the reward on its way is
 * settled.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useFragment } from 'react-relay';
import type { CoupleInfoFragment$key } from '#/__generated__/CoupleInfoFragment.graphql';
import type { CoupleQuery } from '#/__generated__/CoupleQuery.graphql';
import { AirbridgeStandardEventKey, EventKey } from '#/app/analytics/eventNames';
import { track, trackAttribution } from '#/app/analytics/track';
import { ADMOB_ID } from '#/app/config/serviceKeys';
import { useLazyLoadQuery } from '#/app/graphql/useLazyLoadQuery';
import { useRewardedAd } from '#/features/ads/useRewardedAd';
import { coupleInfoFragment, coupleQuery } from '#/operations/couple/Couple';
import { AD_PEBBLES, ADS_A_DAY } from '#/rules';
import { Button } from '#/ui/buttons/Button';
import { MineralConfirmModal } from '#/ui/currency/MineralConfirmModal';
import { IMAGES } from '#/ui/pictures/images';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';
import { useAdReward } from './useAdReward';
import { useRemainAdCount } from './useRemainAdCount';

const AD_PROPERTIES = { ad_type: 'voluntary', previous_screen: 'get_free_pebble' };

type Props = {
  /** For analytics. */
  currentScreen: string;
};

/** Pebbles for ads, a few times a day. The couple must be in the store. */
export function RewardAdOrganizer({ currentScreen }: Props) {
  const { t } = useTranslation();
  const { scale, main } = usePairloTheme().theme;
  // Shrinks on small screens but does not grow on large ones: a scale of 0.8 gives 40, and 1.2
  // still gives 50.
  const pictureSize = 50 * Math.min(scale, 1);
  // Reads what is already in the store and sends no request, so a parent has to have loaded the
  // couple first.
  const { couple } = useLazyLoadQuery<CoupleQuery>(coupleQuery, {}, { fetchPolicy: 'store-only' });
  const info = useFragment<CoupleInfoFragment$key>(coupleInfoFragment, couple);
  const ads = useRemainAdCount();
  const { remainAdCount, isLoading, isError } = ads;
  const reward = useAdReward(ads);
  // Remembers what the latest reward was for. It picks the popup's words and decides whether
  // taking the reward is tracked.
  const [isStoodIn, setIsStoodIn] = useState(false);
  const [hasWatched, setHasWatched] = useState(false);
  const ad = useRewardedAd({
    adId: ADMOB_ID.SHOPPAGE_REWARDED_ID,
    properties: AD_PROPERTIES,
    // The next one often follows the first.
    loadsAhead: hasWatched,
    onRewarded(isOurs) {
      // Set together with the offer, so that the popup speaks of the right kind of reward.
      setIsStoodIn(isOurs);
      reward.offer();
    },
  });

  // The next reward can be taken once the last one has come.
  const isBusy = ad.isLoading || reward.isTaking;
  const watch = () => {
    ad.watch();
    trackAttribution(AirbridgeStandardEventKey.AD_CLICK);
  };
  const takeReward = () => {
    reward.take();
    if (isStoodIn) return;
    setHasWatched(true);
    track(EventKey.FREE_PEBBLE_CHARGE_SUCCESS, { previous_screen: currentScreen });
  };

  // The order decides when several states hold at once: a known zero wins over an error, and an
  // error over loading. While the count is loading it is undefined, not 0, so it passes the first
  // check.
  const getLabel = () => {
    if (remainAdCount === 0) return t('reward.rewardCharging');
    if (isError) return t('reward.emptyNews');
    if (isLoading || ad.isLoading) return t('reward.newsLoading');
    return `${remainAdCount} / ${ADS_A_DAY}`;
  };

  // `!remainAdCount` disables the button both for 0 and for a count not yet known. The popup's ref
  // belongs to `useAdReward`, which opens it and also reads it to tell whether the page is still
  // there.
  return (
    <View style={[styles.row, { backgroundColor: main.colors.mono100 }]}>
      <Picture source={IMAGES.PEBBLE_REWARD} style={{ width: pictureSize, height: pictureSize }} />
      <View style={styles.texts}>
        <Typography variant="body1Bold" shrinks textAlign="left">
          {t('reward.rewardAdListItemTitle')}
        </Typography>
        <Typography variant="body2Regular" shrinks textAlign="left">
          {t('reward.rewardAdListItemDescription')}
        </Typography>
      </View>
      <Button
        width={78}
        height={38}
        title={getLabel()}
        isLoading={isBusy}
        disabled={!remainAdCount || isError || isBusy || info?.status !== 'CONNECTED'}
        onPress={watch}
      />
      <MineralConfirmModal
        ref={reward.popup}
        amount={AD_PEBBLES}
        title={t(isStoodIn ? 'sp1101.rewardPopupNoAdTitle' : 'sp1101.rewardPopupTitle')}
        description={t(
          isStoodIn ? 'sp1101.rewardPopupNoAdDescription' : 'sp1101.rewardPopupDescription',
          { count: AD_PEBBLES },
        )}
        onPressConfirm={takeReward}
      />
      {ad.standIn}
    </View>
  );
}

/**
 * The texts take the width left between the picture and the fixed button.
 */
const styles = {
  row: {
    height: 64,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 10,
    paddingRight: 15,
  },
  texts: { flex: 1, marginLeft: 10 },
} as const;
