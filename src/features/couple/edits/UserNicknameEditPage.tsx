/*
 * Lets the user change their nickname, starting from the one passed in the route params. The typed
 * text is compared with that starting value and checked against the length limit, which decides
 * the warning, the line's colour and whether the button works. Confirming hands the text to
 * useProfileUpdate, which saves it and closes the page.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { EventKey } from '#/app/analytics/eventNames';
import { usePageParams } from '#/app/routes/params';
import { ScreenName } from '#/app/routes/routeNames';
import { InputTemplate } from '#/features/couple/InputTemplate';
import { NICKNAME_MAX_LENGTH } from '#/rules';
import { IMAGES } from '#/ui/pictures/images';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';
import { isNicknameReady, isNicknameWrong } from '#/utils/nickname';
import { useProfileUpdate } from './useProfileUpdate';

export function UserNicknameEditPage() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { colors } = usePairloTheme().theme.main;
  // Params may be undefined, in which case editing starts from an empty nickname.
  const { nickname = '' } = usePageParams(ScreenName.USER_NICKNAME_EDIT_PAGE) ?? {};
  // The param seeds the state once; later changes to it would not overwrite what is being typed.
  const [text, setText] = useState(nickname);
  const [save, isSaving] = useProfileUpdate(EventKey.NICKNAME_SET_SUCCESS);
  // Text equal to the current nickname is never marked wrong, so a page that has just opened shows
  // no warning, even for a nickname that breaks the rules. The same comparison in isReady keeps an
  // unchanged nickname from being saved.
  const isWrong = text !== nickname && isNicknameWrong(text, NICKNAME_MAX_LENGTH);

  return (
    <InputTemplate
      onLeave={() => navigation.goBack()}
      question={t('sp0201.title')}
      value={text}
      onChangeText={setText}
      placeholder={t('sp0201.inputPlaceholder')}
      isInvalid={isWrong}
      line={
        <Picture
          source={IMAGES.INPUT_LINE}
          tintColor={isWrong ? colors.red200 : colors.button500}
          style={styles.line}
        />
      }
      warning={isWrong ? t('sp0309.error', { letters: String(NICKNAME_MAX_LENGTH) }) : undefined}
      buttonTitle={t('common.confirm')}
      isReady={text !== nickname && isNicknameReady(text, NICKNAME_MAX_LENGTH)}
      onConfirm={() => save({ nickname: text })}
      isLoading={isSaving}
    />
  );
}

const styles = { line: { width: 230, height: 6 } } as const;
