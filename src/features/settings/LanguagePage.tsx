/*
 * Lets a couple change the language they share. The picker's choice stays local until the warning
 * is ticked and the button pressed; only then does a mutation send the new locale. The current
 * language is read from the couple's Relay fragment, so an answer that updates that record is
 * drawn here too.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useFragment } from 'react-relay';
import type { CoupleInfoFragment$key } from '#/__generated__/CoupleInfoFragment.graphql';
import type { CoupleUpdateMutation } from '#/__generated__/CoupleUpdateMutation.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { explainFailure } from '#/app/errors/explainFailure';
import { SuspenseOrganizer } from '#/app/errors/SuspenseOrganizer';
import { useMutation } from '#/app/graphql/useMutation';
import { useCouple } from '#/app/session/useCouple';
import { LanguagePicker } from '#/features/onboarding/LanguagePicker';
import { type LanguageCode, toLanguageCode, toLocale } from '#/locales/i18n';
import { coupleInfoFragment, coupleUpdateMutation } from '#/operations/couple/Couple';
import { Button } from '#/ui/buttons/Button';
import { useDimensions } from '#/ui/hooks/useDimensions';
import { LoadingView } from '#/ui/loading/LoadingView';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { CheckBox } from '#/ui/views/CheckBox';
import { FittedColumn, Space } from '#/ui/views/FittedColumn';
import { LeavablePage } from '#/ui/views/LeavablePage';

/**
 * The frame with its way back lies outside the suspense boundary, so it stays usable while the
 * content is loading.
 */
export function LanguagePage() {
  const navigation = useNavigation();
  return (
    <LeavablePage onLeave={() => navigation.goBack()}>
      <SuspenseOrganizer>
        <LanguageOrganizer />
      </SuspenseOrganizer>
    </LeavablePage>
  );
}

function LanguageOrganizer() {
  const { t } = useTranslation();
  const { colors } = usePairloTheme().theme.main;
  const { locale } = useFragment<CoupleInfoFragment$key>(coupleInfoFragment, useCouple());
  // The picker works with language codes and the server with locales, so the value is converted
  // here and back again when it is sent. It also serves as the picker's key: when the couple's
  // language changes, the picker is mounted afresh with the new default.
  const current = toLanguageCode(locale);
  // Undefined until something is picked. Until then the language follows the couple's, even if
  // that changes while the page is open; afterwards the choice wins.
  const [chosen, setChosen] = useState<LanguageCode>();
  const language = chosen ?? current;
  // A window 689 high counts as low and one of 690 doesn't. It shrinks the column's minimum height
  // from 540 to 440 and is passed on to the picker.
  const isLow = useDimensions().height < 690;
  const [isConfirmed, setIsConfirmed] = useState(false);
  const [updateCouple, isInFlight] = useMutation<CoupleUpdateMutation>(coupleUpdateMutation);

  /** The answer changes the couple that this phone knows, and with it the phone's language. */
  const changeLanguage = () => {
    // Clearing the tick disables the button, so a second tap can't send the change again. After a
    // failure the warning has to be ticked once more before another try.
    setIsConfirmed(false);
    updateCouple({
      variables: { input: { locale: toLocale(language) } },
      // The event reports the locale the server answered with, not the one that was picked.
      onCompleted: ({ updateCouple: couple }) =>
        track(EventKey.LANGUAGE_SET_SUCCESS, { locale: couple?.locale ?? '' }),
      onError: explainFailure(),
    });
  };

  // Used twice: as the visible text and as the checkbox's label, since the text beside the box
  // isn't part of it.
  const warning = t('sp0711.languagePopupWarn');
  return (
    <>
      <FittedColumn minHeight={isLow ? 440 : 540}>
        <LanguagePicker
          key={current}
          defaultValue={language}
          isLow={isLow}
          onChangeLanguage={setChosen}
        />
        <Space height={30} />
        <Typography variant="body2Regular" style={styles.explanation}>
          {t('sp0711.languagePopupDesc')}
        </Typography>
        <Space height={20} />
        <View style={styles.confirmation}>
          <CheckBox value={isConfirmed} onValueChange={setIsConfirmed} aria-label={warning} />
          <Typography variant="body2Bold" style={{ color: colors.main700 }}>
            {warning}
          </Typography>
        </View>
        <Space height={28} />
        <Button title={t('common.confirm')} disabled={!isConfirmed} onPress={changeLanguage} />
      </FittedColumn>
      <LoadingView visible={isInFlight} />
    </>
  );
}

const styles = {
  explanation: { paddingHorizontal: 20 },
  confirmation: { flexDirection: 'row', alignItems: 'center' },
} as const;
