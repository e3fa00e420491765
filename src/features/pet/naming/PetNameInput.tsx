/*
 * Edits a name in place, with a fixed ending behind it. The text belongs to the parent: a change
 * is trimmed, checked and passed up, and comes back as `name`. Only the error flag is kept here;
 * it fills the message above the field and colours the line below. A hidden copy of the text gives
 * the field its width, so that name and ending stay centred together.
 */
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type TextInputInstance, View } from 'react-native';
import { PET_NAME_LIMIT } from '#/rules';
import { IMAGES } from '#/ui/pictures/images';
import { PublicTextInput } from '#/ui/text/PublicTextInput';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';
import { isNicknameReady } from '#/utils/nickname';

/** A field that is focused while its slide still moves would stop it half way. */
const SLIDE_MS = 500;

type Props = {
  name: string;
  onChange: (name: string) => void;
  onSubmit: () => void;
  isShown: boolean;
};

/** The name and its given ending, on one line. */
export function PetNameInput({ name, onChange, onSubmit, isShown }: Props) {
  const { t } = useTranslation();
  const { colors } = usePairloTheme().theme.main;
  const field = useRef<TextInputInstance>(null);
  // Starts as false, so that an empty name isn't called wrong before the first edit.
  const [isInvalid, setIsInvalid] = useState(false);

  // Runs anew whenever `isShown` changes. If the slide goes away within the 500 ms, the cleanup
  // cancels the timer, and no keyboard opens for a field out of sight.
  useEffect(() => {
    if (!isShown) return;
    const timer = setTimeout(() => field.current?.focus(), SLIDE_MS);
    return () => clearTimeout(timer);
  }, [isShown]);

  // An invalid text is passed up as well, so the parent has to check the name itself before using
  // it. Spaces at either end are dropped: "Bo " is passed on as "Bo".
  const change = (text: string) => {
    const trimmed = text.trim();
    setIsInvalid(!isNicknameReady(trimmed, PET_NAME_LIMIT));
    onChange(trimmed);
  };

  return (
    <>
      <Typography
        variant="description"
        aria-live="polite"
        style={[styles.error, { color: colors.main700 }]}
      >
        {isInvalid ? t('sp0309.error', { letters: String(PET_NAME_LIMIT) }) : ''}
      </Typography>
      <View style={styles.row}>
        <View>
          {/* Gives the field the width of what it holds. */}
          <Typography variant="title1Bold" aria-hidden numberOfLines={1} style={styles.measure}>
            {name || t('sp0309.placeholder')}
          </Typography>
          <PublicTextInput
            ref={field}
            variant="title1Bold"
            value={name}
            onChangeText={change}
            onSubmitEditing={onSubmit}
            submitBehavior="submit"
            enterKeyHint="done"
            maxLength={PET_NAME_LIMIT}
            spellCheck={false}
            placeholder={t('sp0309.placeholder')}
            placeholderTextColor={colors.mono400}
            aria-label={t('sp0309.description')}
            aria-invalid={isInvalid}
            style={styles.field}
          />
        </View>
        <Typography variant="title1Bold" style={{ color: colors.mono600 }}>
          {t('sp0309.nickname')}
        </Typography>
      </View>
      <Picture
        source={IMAGES.INPUT_LINE}
        tintColor={isInvalid ? colors.main700 : colors.button500}
        style={styles.line}
      />
    </>
  );
}

/**
 * The message keeps its height of 18 while it is empty, so one line of error doesn't push the
 * field down.
 */
const styles = {
  error: { minHeight: 18, marginTop: 2, marginBottom: 4 },
  row: { flexDirection: 'row', justifyContent: 'center' },
  measure: { opacity: 0, minWidth: 20 },
  // Wider than its text, so that a caret at either end finds room.
  field: { position: 'absolute', top: 0, right: 0, bottom: 0, left: -30, textAlign: 'right' },
  line: { width: 225, height: 6, marginTop: 2 },
} as const;
