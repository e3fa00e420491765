import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useFragment } from 'react-relay';
import type { CoupleDDayFragment$key } from '#/__generated__/CoupleDDayFragment.graphql';
import type { CoupleQuery$data } from '#/__generated__/CoupleQuery.graphql';
import type { PetInfoFragment$key } from '#/__generated__/PetInfoFragment.graphql';
import { CoupleProfile } from '#/features/home/above/CoupleProfile';
import { useDDay } from '#/features/home/above/useDDay';
import { coupleDDayFragment } from '#/operations/couple/Couple';
import { petInfoFragment } from '#/operations/pet/Pet';
import { Touchable } from '#/ui/buttons/Touchable';
import { IMAGES } from '#/ui/pictures/couple';
import { ICONS } from '#/ui/pictures/icons';
import { DDayText } from '#/ui/text/DDayText';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';

type Props = {
  couple: NonNullable<CoupleQuery$data['couple']>;
  /** Gold couples have a golden Pobby, which leads to their membership. */
  onPressGold?: () => void;
  onPressCouple: () => void;
};

/** Who lives here, since when, and with whom. */
export function CoupleSign({ couple, onPressGold, onPressCouple }: Props) {
  const { t } = useTranslation();
  const { colors } = usePairloTheme().theme.main;
  const { startDate } = useFragment<CoupleDDayFragment$key>(coupleDDayFragment, couple);
  const { petName } = useFragment<PetInfoFragment$key>(petInfoFragment, couple.activePet.pet);
  const dDay = useDDay(startDate);

  return (
    <View style={styles.door}>
      <View style={styles.sign}>
        <Picture
          source={IMAGES.COUPLE_SIGN}
          resizeMode="stretch"
          style={[StyleSheet.absoluteFill, styles.board]}
        />
        <Touchable onPress={onPressCouple} style={styles.couple}>
          <DDayText dDay={dDay} styles={{ labelVariant: 'body2Bold', dDayVariant: 'body2Bold' }} />
          <CoupleProfile
            fragmentKey={couple}
            iconSize={16}
            isCenter
            nicknameVariant="body2Bold"
            style={styles.names}
          />
          <Picture source={ICONS.CHEVRON} tintColor={colors.mono500} style={styles.chevron} />
        </Touchable>
        <View style={styles.pet}>
          <Typography variant="description">{t('sp0801.petNameTitle')}</Typography>
          <Typography variant="body2Bold" style={!petName && { color: colors.mono500 }}>
            {petName ? `${petName}${t('sp0309.nickname')}` : t('pet.default')}
          </Typography>
        </View>
      </View>
      {onPressGold ? (
        <Touchable
          onPress={onPressGold}
          aria-label={t('sp0801.pairloPremium')}
          style={styles.pobby}
        >
          <Picture source={IMAGES.PAIRLO_GOLD} style={styles.pobbyPicture} />
        </Touchable>
      ) : (
        <View style={styles.pobby}>
          <Picture source={IMAGES.PAIRLO_BASIC} style={styles.pobbyPicture} />
        </View>
      )}
    </View>
  );
}

const styles = {
  door: { paddingTop: 78, paddingHorizontal: 20, alignItems: 'center' },
  sign: { width: '100%', height: 130, paddingTop: 14, alignItems: 'center' },
  board: { width: '100%', height: '100%' },
  couple: { width: '90%', height: 50, alignItems: 'center', justifyContent: 'center' },
  names: { width: 250, height: 24 },
  chevron: { position: 'absolute', right: 0, top: 12, width: 26, height: 26 },
  pet: { height: 50, alignItems: 'center', justifyContent: 'center' },
  // It sits on the sign's upper edge.
  pobby: { position: 'absolute', top: -4 },
  pobbyPicture: { width: 92, height: 92 },
} as const;
