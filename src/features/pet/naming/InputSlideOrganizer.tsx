/*
 * Takes a new name for the pet and hands it on once it is ready. The name is state of this slide,
 * is edited through `PetNameInput` and leaves through `confirm`, which the button and the submit
 * key of the keyboard share.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, KeyboardAvoidingView } from 'react-native';
import { useFragment } from 'react-relay';
import type { PetInfoFragment$key } from '#/__generated__/PetInfoFragment.graphql';
import { PetSkinSpriteSheet } from '#/features/pet/PetSkinSpriteSheet';
import { petInfoFragment } from '#/operations/pet/Pet';
import { PET_NAME_LIMIT } from '#/rules';
import { Button } from '#/ui/buttons/Button';
import { SubHeader } from '#/ui/headers/SubHeader';
import { ICONS } from '#/ui/pictures/icons';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { Typography } from '#/ui/text/Typography';
import { FittedColumn, Rest, Space } from '#/ui/views/FittedColumn';
import { isNicknameReady } from '#/utils/nickname';
import { PetNameInput } from './PetNameInput';

const KEYBOARD_CLOSING_MS = 100;

type Props = {
  pet?: PetInfoFragment$key;
  currentName?: string;
  isShown: boolean;
  onLeave: () => void;
  onNext: (name: string) => void;
};

export function InputSlideOrganizer({ pet, currentName = '', isShown, onLeave, onNext }: Props) {
  const { t } = useTranslation();
  const info = useFragment(petInfoFragment, pet);
  // `currentName` is only the starting value; if the prop changes later, the field keeps what it
  // has.
  const [name, setName] = useState(currentName);
  // The current name itself isn't ready, so a rename can't go on unchanged.
  const isReady = isNicknameReady(name, PET_NAME_LIMIT) && name !== currentName;

  const confirm = () => {
    // The button is disabled by the same condition, but the submit key of the keyboard isn't, so
    // the check is needed here, too.
    if (!isReady) return;
    Keyboard.dismiss();
    // The keyboard gets 100 ms to close before the next slide is asked for. What is passed on is
    // the name as it was at the press.
    setTimeout(() => onNext(name), KEYBOARD_CLOSING_MS);
  };

  return (
    <>
      <SubHeader title={LOGOTYPES.PAIRLO_LOGO} rightIcon={ICONS.LEAVE} onPressRight={onLeave} />
      <KeyboardAvoidingView behavior="padding" style={styles.page}>
        <FittedColumn minHeight={390}>
          <Space height={4} />
          <PetSkinSpriteSheet fragmentKey={info?.spriteDetailStatus.status1} width={170} />
          <Space height={6} />
          <Typography variant="body2Regular">{t('sp0309.description')}</Typography>
          <PetNameInput name={name} onChange={setName} onSubmit={confirm} isShown={isShown} />
          <Rest />
          <Button
            title={t('sp0309.button')}
            width={260}
            height={50}
            disabled={!isReady}
            onPress={confirm}
          />
          <Space height={16} />
        </FittedColumn>
      </KeyboardAvoidingView>
    </>
  );
}

const styles = { page: { flex: 1 } } as const;
