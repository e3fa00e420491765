import { useNavigation } from '@react-navigation/native';
import { Fragment } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { ScreenName } from '#/app/routes/routeNames';
import { IMAGES } from '#/ui/pictures/couple';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { MenuButton } from './MenuButton';

type Props = {
  /** Otherwise the diary has a tab of its own, and its place here is free. */
  hasKinlogTab: boolean;
  onPressNotice: () => void;
};

export function MenuPanel({ hasKinlogTab, onPressNotice }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { colors } = usePairloTheme().theme.main;

  const memo = {
    source: IMAGES.BUY_MEMO,
    text: t('sp0801.memo'),
    onPress: () => navigation.navigate(ScreenName.COUPLE_MEMO_LIST_PAGE),
  };
  const diary = {
    source: IMAGES.DIARY,
    text: t('sp1101.diaryItem'),
    onPress: () => navigation.navigate(ScreenName.DIARY_LIST_PAGE),
  };
  const storage = {
    source: IMAGES.STORAGE,
    text: t('sp0801.storage'),
    onPress: () => navigation.navigate(ScreenName.ITEM_STORAGE_PAGE),
  };
  const notice = { source: IMAGES.NOTICE, text: t('sp0801.notice'), onPress: onPressNotice };
  const tiles = hasKinlogTab ? [memo, diary, storage] : [memo, storage, notice];

  return (
    <View
      style={[styles.panel, { backgroundColor: colors.mono100, borderColor: colors.bubbleLine }]}
    >
      {tiles.map((tile, index) => (
        <Fragment key={tile.text}>
          {index > 0 && <View style={[styles.divider, { backgroundColor: colors.mono300 }]} />}
          <MenuButton {...tile} />
        </Fragment>
      ))}
    </View>
  );
}

const styles = {
  panel: {
    marginHorizontal: 20,
    height: 100,
    marginTop: 8,
    borderWidth: 1,
    borderRadius: 14,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
  },
  divider: { width: 1, height: 50 },
} as const;
