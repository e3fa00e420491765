import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, KeyboardAvoidingView, Platform, type TextInputInstance } from 'react-native';
import { type PreloadedQuery, useFragment, usePreloadedQuery } from 'react-relay';
import { countGraphemes } from 'unicode-segmenter/grapheme';
import type { UserMeFragment$key } from '#/__generated__/UserMeFragment.graphql';
import type { UserMeQuery } from '#/__generated__/UserMeQuery.graphql';
import { useLoadedQuery } from '#/app/graphql/useLoadedQuery';
import { MemoBox } from '#/features/memos/MemoBox';
import { userMeFragment, userMeQuery } from '#/operations/user/User';
import { useBack } from '#/platform/backButton';
import { MEMO_MAX_CHARACTER_COUNT } from '#/rules';
import { SubHeader } from '#/ui/headers/SubHeader';
import { LoadingView } from '#/ui/loading/LoadingView';
import { ICONS } from '#/ui/pictures/icons';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { PopupBoxBasic } from '#/ui/popups/PopupBoxBasic';
import { PopupView } from '#/ui/popups/PopupView';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { useMemoSaving } from './useMemoSaving';

/** Android shows no keyboard for a field that gets the focus while a popup closes. */
const FOCUS_AFTER_MS = Platform.OS === 'android' ? 100 : 0;

export function MemoWritePage() {
  const me = useLoadedQuery<UserMeQuery>(userMeQuery, {});
  return me && <MemoWriteOrganizer queryRef={me} />;
}

function MemoWriteOrganizer({ queryRef }: { queryRef: PreloadedQuery<UserMeQuery> }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { mono500, mono800 } = usePairloTheme().theme.main.colors;
  const { me } = usePreloadedQuery<UserMeQuery>(userMeQuery, queryRef);
  const user = me?.subset.__typename === 'ActiveUserSubset' ? me.subset : null;
  const nickname = useFragment<UserMeFragment$key>(userMeFragment, user)?.nickname ?? '';

  const input = useRef<TextInputInstance>(null);
  const [text, setText] = useState('');
  const [isAsking, setIsAsking] = useState(false);
  const [save, isSaving] = useMemoSaving(nickname);
  const isReady = text !== '' && countGraphemes(text) <= MEMO_MAX_CHARACTER_COUNT;

  const ask = () => {
    Keyboard.dismiss();
    setIsAsking(true);
  };
  const edit = () => {
    if (isSaving) return;
    setIsAsking(false);
    setTimeout(() => input.current?.focus(), FOCUS_AFTER_MS);
  };
  useBack(isAsking, edit);

  return (
    <BackgroundImageView>
      <SubHeader
        title={LOGOTYPES.PAIRLO_LOGO}
        leftIcon={ICONS.BACK}
        onPressLeft={() => {
          Keyboard.dismiss();
          navigation.goBack();
        }}
        rightIcon={ICONS.CHECK}
        rightIconDisabled={!isReady}
        rightTintColor={isReady ? mono800 : mono500}
        rightLabel={t('common.save')}
        onPressRight={ask}
      />
      <KeyboardAvoidingView
        behavior={Platform.OS === 'ios' ? 'padding' : undefined}
        style={styles.body}
      >
        <MemoBox
          status="write"
          memo={text}
          name={nickname}
          inputRef={input}
          onChangeText={setText}
        />
      </KeyboardAvoidingView>
      <PopupView visible={isAsking} label={t('sp1303.popupTitle')}>
        <PopupBoxBasic
          title={t('sp1303.popupTitle')}
          description={t('sp1303.popupBody')}
          leftButtonTitle={t('sp1303.popupCancel')}
          onPressLeft={edit}
          rightButtonText={t('sp1303.popupConfirm')}
          onPressRight={() => save(text)}
        />
      </PopupView>
      <LoadingView visible={isSaving} />
    </BackgroundImageView>
  );
}

const styles = {
  body: { flex: 1, alignItems: 'center', justifyContent: 'center' },
} as const;
