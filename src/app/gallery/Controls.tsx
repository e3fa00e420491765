/*
 * Shows the shared buttons, headers and text fields in their variants, each in a captioned
 * specimen. Most presses do nothing. The check boxes and the pebble balance are tied to local
 * state, so that their change can be watched, and the text fields are given no value and keep what
 * is typed to themselves.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '#/ui/buttons/Button';
import { FloatingImageButton } from '#/ui/buttons/FloatingImageButton';
import { IconButton } from '#/ui/buttons/IconButton';
import { IconButtonMediumPrimary } from '#/ui/buttons/IconButtonMediumPrimary';
import { TextButton } from '#/ui/buttons/TextButton';
import { BasicHeader } from '#/ui/headers/BasicHeader';
import { MainHeader } from '#/ui/headers/MainHeader';
import { SubHeader } from '#/ui/headers/SubHeader';
import { ICONS } from '#/ui/pictures/icons';
import { IMAGES } from '#/ui/pictures/images';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { PublicTextInput } from '#/ui/text/PublicTextInput';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { CheckBox } from '#/ui/views/CheckBox';
import { Section, Specimen } from './Specimen';

/**
 * Caption and props of each button. The props are spread after the common ones, so an entry can
 * replace the title, as the narrow '78 × 38' does with 'OK'. The entries called large pass no size
 * and show the button's default. `as const` keeps values such as 'outlined' as literals instead of
 * plain strings.
 */
const BUTTONS = {
  'large primary': {},
  'large outlined': { variant: 'outlined' },
  disabled: { disabled: true },
  loading: { isLoading: true },
  'medium primary': { size: 'medium' },
  'medium outlined': { size: 'medium', variant: 'outlined' },
  '140 wide': { size: 'medium', width: 140 },
  '78 × 38': { size: 'medium', width: 78, height: 38, title: 'OK' },
} as const;

export function Controls() {
  const { colors } = usePairloTheme().theme.main;
  // Drives both check boxes, the second showing the opposite of the first. They start as checked
  // and unchecked, and a press on either turns both.
  const [isChecked, setIsChecked] = useState(true);
  // Shared by the headers with balances, so a press on the pebbles of `MainHeader` changes
  // `SubHeader` as well. Each press adds 87: 120, 207, 294 and so on. The eleventh gives 1077,
  // which shows how the box copes with a fourth digit.
  const [amount, setAmount] = useState(120);
  // For specimens whose press has no result to show.
  const nothing = () => {};
  // The buttons with an icon take key and caption from the names of their props: '', 'disabled'
  // and 'isLoading'. Another set with the same names but other values would repeat a key.
  // Specimens of headers and text fields get the full width by `styles.header`, as these are made
  // to fill a row. The border colour of a field is added in place, because the theme is known only
  // while rendering.
  return (
    <>
      <Section title="Buttons">
        {Object.entries(BUTTONS).map(([name, looks]) => (
          <Specimen key={name} name={name}>
            <Button title="Read the answer" onPress={nothing} {...looks} />
          </Specimen>
        ))}
        <Specimen name="tinted">
          <Button title="Read the answer" tintColor={colors.main500} onPress={nothing} />
        </Specimen>
        {[{}, { disabled: true }, { isLoading: true }].map((looks) => (
          <Specimen key={Object.keys(looks).join()} name={`with icon ${Object.keys(looks)}`}>
            <IconButtonMediumPrimary
              title="Pebbles x2"
              width={160}
              iconProps={{ source: ICONS.AD2 }}
              onPress={nothing}
              {...looks}
            />
          </Specimen>
        ))}
        <Specimen name="TextButton">
          <TextButton title="Maybe later" textVariant="body1Regular" onPress={nothing} />
        </Specimen>
        <Specimen name="IconButton">
          <IconButton source={ICONS.SETTING} aria-label="Settings" onPress={nothing} />
        </Specimen>
        <Specimen name="tinted">
          <IconButton
            source={ICONS.LEAVE}
            tintColor={colors.main700}
            aria-label="Close"
            onPress={nothing}
          />
        </Specimen>
        <Specimen name="FloatingImageButton">
          <FloatingImageButton
            source={IMAGES.PET_SKIN_TUTORIAL_ICON}
            size={55}
            aria-label="Outfits"
            onPress={nothing}
          />
        </Specimen>
        <Specimen name="CheckBox">
          <CheckBox value={isChecked} onValueChange={setIsChecked} aria-label="Agree" />
        </Specimen>
        <Specimen name="unchecked">
          <CheckBox value={!isChecked} onValueChange={() => setIsChecked(!isChecked)} />
        </Specimen>
      </Section>

      <Section title="Headers">
        <Specimen name="BasicHeader, text" style={styles.header}>
          <BasicHeader title="A text as title" />
        </Specimen>
        <Specimen name="SubHeader, lettering" style={styles.header}>
          <SubHeader title={LOGOTYPES.PAIRLO_LOGO} backIcon={ICONS.BACK} rightIcon={ICONS.LEAVE} />
        </Specimen>
        <Specimen name="SubHeader, balances" style={styles.header}>
          <SubHeader
            title=""
            backIcon={ICONS.BACK}
            pebbleAmount={amount}
            rubyAmount={12}
            rightIcon={ICONS.TUTORIAL}
          />
        </Specimen>
        <Specimen name="MainHeader; a press on the pebbles adds some" style={styles.header}>
          <MainHeader
            pebbleAmount={amount}
            rubyAmount={12}
            onPressPebbleBox={() => setAmount(amount + 87)}
            rightFirstIcon={{ source: ICONS.ALARM_NEW, label: 'News' }}
            rightSecondIcon={{ source: ICONS.PETSPACE, label: 'Room' }}
            rightThirdIcon={{ source: ICONS.CLOTH, label: 'Outfits' }}
          />
        </Specimen>
      </Section>

      <Section title="Text fields">
        <Specimen name="PublicTextInput" style={styles.header}>
          <View style={[styles.field, { borderColor: colors.waitingLine }]}>
            <PublicTextInput placeholder="body3Regular" aria-label="Small text" />
          </View>
          <View style={[styles.field, { borderColor: colors.waitingLine }]}>
            <PublicTextInput
              variant="body1Regular"
              placeholder="body1Regular, several lines"
              aria-label="Text"
              multiline
            />
          </View>
        </Specimen>
      </Section>
    </>
  );
}

/**
 * Static styles only; colours that follow the theme are merged in where they are used.
 */
const styles = {
  header: { width: '100%' },
  field: { width: '100%', padding: 10, borderWidth: 1, borderRadius: 8 },
} as const;
