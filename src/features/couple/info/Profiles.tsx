/*
 * Draws the user's name tag and, below it, the partner's, joined by a thread with a heart at each
 * end. A user's details are taken from the subset of an active user; for anyone else the fallbacks
 * apply. A partner without such a subset is treated as absent, which leaves one tag and the lone
 * heart. Only the user's own tag gets an edit action.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useFragment } from 'react-relay';
import type {
  Couple_MeAndPartnerFragment$data,
  Couple_MeAndPartnerFragment$key,
} from '#/__generated__/Couple_MeAndPartnerFragment.graphql';
import { providerNameKey } from '#/app/session/providerNameKey';
import { couple_MeAndPartnerFragment } from '#/operations/couple/Couple';
import { IMAGES } from '#/ui/pictures/couple';
import { ICONS } from '#/ui/pictures/icons';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';
import { UserProfile } from './UserProfile';
import { useProfileEdit } from './useProfileEdit';
import { writeDay } from './writeDay';

/**
 * me and partner share this type, so the helpers below serve both.
 */
type User = NonNullable<Couple_MeAndPartnerFragment$data['me' | 'partner']>;

/**
 * Checking __typename narrows the union, which is what makes nickname, birth and bloodType
 * readable. A missing user and a user of another subset both give undefined.
 */
const activeUser = (user?: User | null) =>
  user?.subset.__typename === 'ActiveUserSubset' ? user.subset : undefined;

/** The two on one thread, or its loose end until somebody joins. */
export function Profiles({ couple }: { couple: Couple_MeAndPartnerFragment$key }) {
  const { colors } = usePairloTheme().theme.main;
  const { me, partner } = useFragment(couple_MeAndPartnerFragment, couple);
  const mine = activeUser(me);
  const theirs = activeUser(partner);
  // Missing values become empty strings, so the edit pages start blank and never receive the
  // 'Unknown' shown on the tag.
  const edit = useProfileEdit({ nickname: mine?.nickname ?? '', birth: mine?.birth ?? '' });
  const readProfile = useProfileText();
  const heart = { source: ICONS.HEART, tintColor: colors.main700 };

  return (
    <View style={styles.tags}>
      <UserProfile {...readProfile(me)} nickname={mine?.nickname || 'Unknown'} onPress={edit} />
      {theirs && <UserProfile {...readProfile(partner)} nickname={theirs.nickname ?? ''} />}
      <View pointerEvents="none" style={styles.thread}>
        <Picture
          source={theirs ? IMAGES.HEART_TO_HEART : IMAGES.HEART_ALONE}
          style={styles.threadPicture}
        />
        <Picture {...heart} style={[styles.heart, styles.myHeart]} />
        {theirs && <Picture {...heart} style={[styles.heart, styles.partnersHeart]} />}
      </View>
    </View>
  );
}

/**
 * The hook calls useTranslation once and returns a plain function, which can then be called for
 * the partner conditionally, as a hook could not.
 */
const useProfileText = () => {
  const { t } = useTranslation();
  return (user?: User | null) => {
    // The provider is lowercased before the lookup; if no name is found, the sentence is still
    // shown with an empty account type.
    const provider = providerNameKey(user?.auth?.provider?.toLowerCase());
    return {
      birthday: writeDay(activeUser(user)?.birth),
      bloodType: activeUser(user)?.bloodType ?? '-',
      loginType: t('sp0003.prevLoginDescriptionClickable', {
        account_type: provider ? t(provider) : '',
      }),
    };
  };
};

/**
 * These numbers depend on the name tag's height of 96. With the gap of 18, the second tag starts
 * 96 + 18 = 114 below the first, which is the thread's height. The hearts are 12 high, so tops of
 * -6 and 108 centre them on the thread's ends at 0 and 114. Changing the tag's height or the gap
 * means changing these too.
 */
const styles = {
  tags: { marginHorizontal: 20, gap: 18 },
  thread: { position: 'absolute', left: 4, top: 26 },
  threadPicture: { width: 24, height: 114 },
  heart: { position: 'absolute', left: 6, width: 12, height: 12 },
  myHeart: { top: -6 },
  partnersHeart: { top: 108 },
} as const;
