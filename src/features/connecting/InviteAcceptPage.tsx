/*
 * Asks once more before connecting with the inviter, showing the name and code of the stored
 * invitation. The button hands the code to the connect function; when the couple is there, greet
 * takes both nicknames from it and opens the welcome page. While a request runs, the button is
 * disabled and the loading view is shown.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { TextStyle } from 'react-native';
import { InvitationLinkUtil } from '#/app/invitation/InvitationLinkUtil';
import { resetToHome } from '#/app/routes/openPages';
import { ScreenName } from '#/app/routes/routeNames';
import { getNickname } from '#/operations/couple/partners';
import { Button } from '#/ui/buttons/Button';
import { LoadingView } from '#/ui/loading/LoadingView';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { FittedColumn, Rest, Space } from '#/ui/views/FittedColumn';
import { LeavablePage } from '#/ui/views/LeavablePage';
import { type ConnectedCouple, useConnectCouple } from './useConnectCouple';

export function InviteAcceptPage() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { colors } = usePairloTheme().theme.main;
  // Read once on mounting and then kept in state, so clearing the storage later changes neither
  // what is shown nor what is sent. The function is passed without its object, so it must not rely
  // on this.
  const [{ coupleCode = '', opponentNickname }] = useState(InvitationLinkUtil.getInvitationInfo);
  // greet is a const declared further down. That works because it is read only when the component
  // renders, after the whole module has run.
  const [connect, isConnecting] = useConnectCouple('INVITATION', greet);
  const opponent = opponentNickname || t('sp0207.nickname');

  // Popping to the top removes the invitation page below as well, and its cleanup clears the
  // storage; so nothing is cleared here.
  return (
    <LeavablePage onLeave={() => navigation.dispatch(StackActions.popToTop())}>
      <FittedColumn minHeight={280}>
        <Space height={40} />
        <Typography variant="title1Bold" role="heading" style={styles.title}>
          {t('connectUser.invitationConfirmTitle', { opponent })}
        </Typography>
        <Space height={90} />
        <Typography variant="body2Regular" style={{ color: colors.mono700 }}>
          {t('connectUser.invitationConfirmSubTitle')}
        </Typography>
        <Typography variant="number1" style={styles.code}>
          {coupleCode}
        </Typography>
        <Rest />
        <Button
          title={t('couple.connectCouple')}
          disabled={isConnecting}
          onPress={() => connect(coupleCode)}
        />
        <Space height={72} />
      </FittedColumn>
      <LoadingView visible={isConnecting} />
    </LeavablePage>
  );
}

/**
 * The nicknames are taken out here because the welcome page accepts plain strings and makes no
 * query of its own.
 */
const greet = ({ me, partner }: ConnectedCouple) => {
  const params = { myNickname: getNickname(me), partnerNickname: getNickname(partner) };
  resetToHome({ name: ScreenName.COUPLE_WELCOME_PAGE, params });
};

const styles = {
  // A nickname stays in one piece.
  title: { paddingHorizontal: 20, wordBreak: 'keep-all' } as TextStyle,
  code: { marginTop: 18, lineHeight: 22, letterSpacing: 4 },
} as const;
