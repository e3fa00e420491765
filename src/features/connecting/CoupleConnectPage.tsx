/*
 * Shows the couple's code for copying or sharing, and leads on to the page where a partner's code
 * is typed. The outer component supplies the leave handler and the waiting view, LoadedPage starts
 * the two queries, and CoupleConnectOrganizer reads them through fragments once both references
 * exist. The same handler goes down through all three, so the page is left in one way whether it
 * is still waiting or already filled.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type PreloadedQuery, useFragment, usePreloadedQuery } from 'react-relay';
import type { CoupleInfoFragment$key } from '#/__generated__/CoupleInfoFragment.graphql';
import type { CoupleQuery } from '#/__generated__/CoupleQuery.graphql';
import type { UserMeFragment$key } from '#/__generated__/UserMeFragment.graphql';
import type { UserMeQuery } from '#/__generated__/UserMeQuery.graphql';
import { SuspenseOrganizer } from '#/app/errors/SuspenseOrganizer';
import { useLoadedQuery } from '#/app/graphql/useLoadedQuery';
import { InvitationLinkUtil } from '#/app/invitation/InvitationLinkUtil';
import { ScreenName } from '#/app/routes/routeNames';
import { LoginDivider } from '#/features/signIn/LoginDivider';
import { coupleInfoFragment, coupleQuery } from '#/operations/couple/Couple';
import { userMeFragment, userMeQuery } from '#/operations/user/User';
import { Alert } from '#/platform/alert';
import { clipboard } from '#/platform/clipboard';
import { STORAGE } from '#/storage/storageKeys';
import { useStoredString } from '#/storage/useStored';
import { Button } from '#/ui/buttons/Button';
import { Touchable } from '#/ui/buttons/Touchable';
import { HOME_NEED_CONNECT_SPRITE } from '#/ui/pictures/sprites';
import { LoopingSprite } from '#/ui/sprites/LoopingSprite';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { FittedColumn, Rest, Space } from '#/ui/views/FittedColumn';
import { LeavablePage } from '#/ui/views/LeavablePage';
import { shareInvitation } from './shareInvitation';

export function CoupleConnectPage() {
  const navigation = useNavigation();
  // Leaving also gives up a stored invitation. It is cleared first, then the stack is popped to
  // its first page, however many pages lie between.
  const handleReject = () => {
    InvitationLinkUtil.clearInvitationInfoFromStorage();
    navigation.dispatch(StackActions.popToTop());
  };
  // The fallback brings its own frame, because the one in LoadedPage isn't on screen while that
  // component suspends. Without it there would be no leave button during the wait.
  const waiting = (
    <LeavablePage onLeave={handleReject}>
      <SuspenseOrganizer.DefaultFallback />
    </LeavablePage>
  );
  return (
    <SuspenseOrganizer fallback={waiting}>
      <LoadedPage onReject={handleReject} />
    </SuspenseOrganizer>
  );
}

function LoadedPage({ onReject }: Pick<Props, 'onReject'>) {
  const couple = useLoadedQuery<CoupleQuery>(coupleQuery, {});
  const me = useLoadedQuery<UserMeQuery>(userMeQuery, {});
  // The frame doesn't depend on the references, but the content does: usePreloadedQuery needs a
  // real one, so the inner component is mounted only when both are there.
  return (
    <LeavablePage onLeave={onReject}>
      {couple && me && <CoupleConnectOrganizer couple={couple} me={me} onReject={onReject} />}
    </LeavablePage>
  );
}

type Props = {
  couple: PreloadedQuery<CoupleQuery>;
  me: PreloadedQuery<UserMeQuery>;
  onReject: () => void;
};

function CoupleConnectOrganizer({ couple, me, onReject }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { colors } = usePairloTheme().theme.main;
  const info = useFragment<CoupleInfoFragment$key>(
    coupleInfoFragment,
    usePreloadedQuery<CoupleQuery>(coupleQuery, couple).couple,
  );
  const subset = usePreloadedQuery<UserMeQuery>(userMeQuery, me).me?.subset;
  // useFragment accepts null and then returns null. A user of another subset type therefore just
  // has no nickname here, and the hook is still called on every render, as the rules of hooks
  // demand.
  const user = useFragment<UserMeFragment$key>(
    userMeFragment,
    subset?.__typename === 'ActiveUserSubset' ? subset : null,
  );
  // May be missing: the page then shows a dash, copying does nothing, and an invitation is made
  // without a code.
  const code = info?.uniqueCode;

  const copyCode = () => {
    if (!code) return;
    clipboard.copy(code);
    Alert.alert(t('couple.coupleCodeCopyTitle'), t('couple.coupleCodeCopyBody'));
  };

  const [isSharing, setIsSharing] = useState(false);
  const handleSendInvitation = async () => {
    // Further presses are ignored while an invitation is being prepared. The flag is lowered after
    // a failure too, since the empty catch lets the function run on to its end.
    if (isSharing) return;
    setIsSharing(true);
    // Null becomes undefined for the code and the start date. The nickname uses || instead of ??,
    // so an empty one is also replaced by the translated word.
    const invitation = {
      code: code ?? undefined,
      nickname: user?.nickname || t('sp0207.nickname'),
      startDate: info?.startDate ?? undefined,
    };
    try {
      await shareInvitation(invitation);
    } catch {
      // Without a link there is nothing to share.
    }
    setIsSharing(false);
  };

  const [coupleCode] = useStoredString(STORAGE.COUPLE_CODE);
  const [opponentNickname] = useStoredString(STORAGE.OPPONENT_NAME);
  // Both stored strings have to be there and not empty; with only a code or only a name, the main
  // button still shares.
  const isInvited = Boolean(coupleCode && opponentNickname);

  return (
    <FittedColumn minHeight={540}>
      <Space height={40} />
      <Typography variant="title1Bold" role="heading">
        {t('connectUser.codeShareTitle')}
      </Typography>
      <Space height={20} />
      <LoopingSprite sprite={HOME_NEED_CONNECT_SPRITE} width={190} />
      <Space height={34} />
      <Touchable activeOpacity={0.7} onPress={copyCode} style={styles.code}>
        <Typography variant="body2Regular" style={{ color: colors.mono700 }}>
          {t('connectUser.codeShareText')}
        </Typography>
        <Typography
          variant="number1"
          style={[styles.codeText, { borderBottomColor: colors.mono800 }]}
        >
          {code ?? '-'}
        </Typography>
      </Touchable>
      <Rest />
      <Button
        title={t('connectUser.sendInviation')}
        onPress={isInvited ? onReject : handleSendInvitation}
      />
      <Space height={15} />
      <LoginDivider />
      <Space height={19} />
      <Button
        variant="outlined"
        title={t('connectUser.connectOpponent')}
        onPress={() => navigation.navigate(ScreenName.INVITE_PAGE)}
      />
      <Space height={72} />
    </FittedColumn>
  );
}

const styles = {
  code: { alignItems: 'center', marginBottom: 20 },
  codeText: { marginTop: 18, lineHeight: 22, letterSpacing: 4, borderBottomWidth: 1.5 },
} as const;
