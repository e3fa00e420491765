import { type ReactNode, useRef, useState } from 'react';
import { Button } from '#/ui/buttons/Button';
import { TextButton } from '#/ui/buttons/TextButton';
import {
  MineralConfirmModal,
  type MineralConfirmModalHandle,
} from '#/ui/currency/MineralConfirmModal';
import { MineralConfirmPopupBox } from '#/ui/currency/MineralConfirmPopupBox';
import { LoadingView } from '#/ui/loading/LoadingView';
import { ICONS } from '#/ui/pictures/icons';
import { IMAGES } from '#/ui/pictures/images';
import { ConfirmImagePopupBox } from '#/ui/popups/ConfirmImagePopupBox';
import { ConfirmPopupBox } from '#/ui/popups/ConfirmPopupBox';
import { Overlay } from '#/ui/popups/Overlay';
import { PopupBoxBasic } from '#/ui/popups/PopupBoxBasic';
import { PopupView } from '#/ui/popups/PopupView';
import { SelectPopupBox } from '#/ui/popups/SelectPopupBox';
import { Section, Specimen } from './Specimen';

const texts = {
  title: 'Send it like this?',
  description: 'Your partner can read it\nas soon as both have answered.',
};
const answers = { leftButtonTitle: 'Write on', rightButtonTitle: 'Send' };

const CARDS: Record<string, (close?: () => void) => ReactNode> = {
  ConfirmPopupBox: (close) => <ConfirmPopupBox {...texts} onPressConfirm={close} />,
  ConfirmImagePopupBox: (close) => (
    <ConfirmImagePopupBox
      {...texts}
      source={IMAGES.STORE_REVIEW}
      onPressConfirm={close}
      renderTextButton={() => (
        <TextButton
          title="Maybe later"
          textVariant="body1Regular"
          onPress={close}
          style={styles.below}
        />
      )}
    />
  ),
  SelectPopupBox: (close) => (
    <SelectPopupBox {...texts} {...answers} onPressLeft={close} onPressRight={close} />
  ),
  'SelectPopupBox with picture and icon': (close) => (
    <SelectPopupBox
      {...texts}
      {...answers}
      source={IMAGES.STORE_REVIEW}
      icon={ICONS.AD2}
      onPressLeft={close}
      onPressRight={close}
    />
  ),
  'SelectPopupBox, loading': (close) => (
    <SelectPopupBox {...texts} {...answers} icon={ICONS.AD2} isLoading onPressLeft={close} />
  ),
  'SelectPopupBox, disabled': (close) => (
    <SelectPopupBox {...texts} {...answers} isDisabled onPressLeft={close} />
  ),
  PopupBoxBasic: (close) => <PopupBoxBasic {...texts} onPressLeft={close} onPressRight={close} />,
  MineralConfirmPopupBox: (close) => <MineralConfirmPopupBox amount={3} onEndAnimation={close} />,
};

export function Popups() {
  const [open, setOpen] = useState('');
  const [isLoading, setIsLoading] = useState(false);
  const reward = useRef<MineralConfirmModalHandle>(null);
  const close = () => setOpen('');
  const load = () => {
    setIsLoading(true);
    setTimeout(() => setIsLoading(false), 3_000);
  };
  return (
    <>
      <Section title="Open one">
        {Object.keys(CARDS).map((name) => (
          <Button key={name} title={name} onPress={() => setOpen(name)} />
        ))}
        <Button title="MineralConfirmModal" onPress={() => reward.current?.open()} />
        <Button title="LoadingView" onPress={load} />
      </Section>
      <Section title="Cards">
        {Object.entries(CARDS).map(([name, draw]) => (
          <Specimen key={name} name={name} style={styles.card}>
            {draw()}
          </Specimen>
        ))}
      </Section>
      <MineralConfirmModal ref={reward} amount={100} currencyUsed="ruby" />
      {(open || isLoading) && (
        <Overlay>
          <PopupView visible={Boolean(open)} label={open} onPressBackDrop={close}>
            {CARDS[open]?.(close)}
          </PopupView>
          <LoadingView visible={isLoading} />
        </Overlay>
      )}
    </>
  );
}

const styles = { card: { width: '100%' }, below: { marginTop: 10 } } as const;
