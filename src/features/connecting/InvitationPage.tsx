/*
 * Asks the receiver of a stored invitation to accept or decline it. Name and code come from
 * storage; accepting opens the accept page above this one, while declining or closing clears the
 * storage. Accepting must not clear it, because the accept page reads the invitation from the same
 * place.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { InvitationLinkUtil } from '#/app/invitation/InvitationLinkUtil';
import { ScreenName } from '#/app/routes/routeNames';
import { STORAGE } from '#/storage/storageKeys';
import { useStoredString } from '#/storage/useStored';
import { ButtonPair } from '#/ui/buttons/ButtonPair';
import { HOME_NEED_CONNECT_SPRITE } from '#/ui/pictures/sprites';
import { LoopingSprite } from '#/ui/sprites/LoopingSprite';
import { MarkedText } from '#/ui/text/MarkedText';
import { Typography } from '#/ui/text/Typography';
import { FittedColumn, Rest, Space } from '#/ui/views/FittedColumn';
import { LeavablePage } from '#/ui/views/LeavablePage';

export function InvitationPage() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const [nickname] = useStoredString(STORAGE.OPPONENT_NAME);
  const [coupleCode] = useStoredString(STORAGE.COUPLE_CODE);
  // Closing the page is an answer. Below the accept page it stays open, for those who come back.
  useEffect(() => InvitationLinkUtil.clearInvitationInfoFromStorage, []);

  // Clears before popping, so the invitation is gone even if popping doesn't unmount this page, as
  // when it is the first of its stack.
  const handleReject = () => {
    InvitationLinkUtil.clearInvitationInfoFromStorage();
    navigation.dispatch(StackActions.popToTop());
  };
  const handlePressConfirm = () => {
    // The check matches the disabled state of the button and also narrows coupleCode to the string
    // that the accept page's parameters require.
    if (coupleCode) navigation.navigate(ScreenName.INVITE_ACCEPT_PAGE, { coupleCode });
  };

  // With || an empty nickname counts as missing too, and the sentence below gets the translated
  // word instead.
  const name = nickname || t('sp0207.nickname');
  return (
    <LeavablePage onLeave={handleReject}>
      <FittedColumn minHeight={420}>
        <Space height={40} />
        <Typography variant="title1Bold" role="heading">
          {t('connectUser.invitationTitle')}
        </Typography>
        <Space height={20} />
        <LoopingSprite sprite={HOME_NEED_CONNECT_SPRITE} width={190} />
        <Space height={34} />
        <MarkedText variant="body1Regular" markedVariant="title3Bold">
          {t('sp0207.description', { name })}
        </MarkedText>
        <Rest />
        <ButtonPair
          width={150}
          left={{ title: t('connectUser.rejectInvitation'), onPress: handleReject }}
          right={{
            title: t('connectUser.acceptInvitation'),
            onPress: handlePressConfirm,
            disabled: !coupleCode,
          }}
          style={styles.buttons}
        />
        <Space height={72} />
      </FittedColumn>
    </LeavablePage>
  );
}

const styles = { buttons: { gap: 15 } } as const;
