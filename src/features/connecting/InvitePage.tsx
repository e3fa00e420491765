/*
 * Takes a partner's code from the keyboard and connects the couple with it. The text lives in
 * local state, and both the button and the keyboard's submit key pass it to the same connect
 * function, whose success resets the app to the home page. Nothing here empties the field, so
 * after a failure the code is still there to be corrected.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { KeyboardAvoidingView } from 'react-native';
import { EXTERNAL_LINK } from '#/app/config/constants';
import { resetToHome } from '#/app/routes/openPages';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { openLink } from '#/platform/links';
import { Button } from '#/ui/buttons/Button';
import { TextButton } from '#/ui/buttons/TextButton';
import { LoadingView } from '#/ui/loading/LoadingView';
import { IMAGES } from '#/ui/pictures/images';
import { PublicTextInput } from '#/ui/text/PublicTextInput';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { FittedColumn, Rest, Space } from '#/ui/views/FittedColumn';
import { LeavablePage } from '#/ui/views/LeavablePage';
import { Picture } from '#/ui/views/Picture';
import { useConnectCouple } from './useConnectCouple';

export function InvitePage() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { colors } = usePairloTheme().theme.main;
  // The restore help is opened at its Korean address, so the link appears only when the couple's
  // locale is 'ko'. The space at the foot then shrinks from 72 to 26 to make room for it.
  const isKorean = useGlobalStore((state) => state.coupleLocale === 'ko');
  // Leading blanks are cut on every change and trailing ones kept. A text of blanks alone thus
  // becomes empty, which leaves the button disabled.
  const [code, setCode] = useState('');
  // The arrow function drops the couple that the callback receives; passed directly, resetToHome
  // would take it for the page to open.
  const [connect, isConnecting] = useConnectCouple('COUPLE_CODE', () => resetToHome());

  // Neither the button nor the submit key looks at isConnecting, so holding back a second request
  // is left to connect and the loading view. With submitBehavior set to "submit" the field keeps
  // its focus, and a refused code can be changed at once.
  return (
    <LeavablePage onLeave={() => navigation.goBack()}>
      <KeyboardAvoidingView behavior="padding" style={styles.page}>
        <FittedColumn minHeight={280}>
          <Space height={40} />
          <Typography variant="title1Bold" role="heading">
            {t('sp0208.header2')}
          </Typography>
          <Space height={90} />
          <PublicTextInput
            variant="title1Bold"
            value={code}
            onChangeText={(text) => setCode(text.trimStart())}
            onSubmitEditing={() => connect(code)}
            submitBehavior="submit"
            enterKeyHint="go"
            autoFocus
            autoCapitalize="characters"
            spellCheck={false}
            placeholder={t('user.codeInput')}
            placeholderTextColor={colors.mono400}
            aria-label={t('sp0208.header2')}
            style={styles.input}
          />
          <Picture source={IMAGES.INPUT_LINE} tintColor={colors.button500} style={styles.line} />
          <Rest />
          <Button
            title={t('couple.connectCouple')}
            disabled={code === ''}
            onPress={() => connect(code)}
          />
          {isKorean && (
            <TextButton
              title={t('connectUser.textButton')}
              textVariant="body2Regular"
              onPress={() => openLink(EXTERNAL_LINK.RESTORE_FAQ.ko)}
              style={styles.restore}
            />
          )}
          <Space height={isKorean ? 26 : 72} />
        </FittedColumn>
      </KeyboardAvoidingView>
      <LoadingView visible={isConnecting} />
    </LeavablePage>
  );
}

const styles = {
  page: { flex: 1 },
  input: { width: 300, height: 44, marginTop: -4 },
  line: { width: 230, height: 6 },
  restore: { marginTop: 16 },
} as const;
