import { type ReactNode, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { Platform, StyleSheet, View, type ViewInstance } from 'react-native';
import { useCaptureAndShare } from '#/app/hooks/useCaptureAndShare';
import { ButtonPair } from '#/ui/buttons/ButtonPair';
import { useDimensions } from '#/ui/hooks/useDimensions';
import { IMAGES } from '#/ui/pictures/images';
import { Picture } from '#/ui/views/Picture';

const isAndroid = Platform.OS === 'android';

type Props = {
  tape: ReactNode;
  /** Hangs the memo up at home, or takes it down. */
  home: { title: string; onPress: () => void };
  isBusy: boolean;
  onShare?: () => void;
  children: ReactNode;
};

/** A memo taped to the page. What is shared is the memo with the paper around it. */
export function TapedMemo({ tape, home, isBusy, onShare, children }: Props) {
  const { t } = useTranslation();
  const picture = useRef<ViewInstance>(null);
  // Its edges lie on whole pixels, or the shared picture gets a white one.
  const width = 376 + (useDimensions().width % 2);
  const [isCapturing, { captureAndShare }] = useCaptureAndShare(
    picture,
    { title: t('share.defaultTitle') },
    'jpg',
  );
  const share = () => {
    onShare?.();
    captureAndShare();
  };
  const disabled = isBusy || isCapturing;
  return (
    <View style={styles.page}>
      <View style={styles.air} />
      <View ref={picture} collapsable={false} style={[styles.picture, { width }]}>
        <Picture
          source={isAndroid ? IMAGES.BACKGROUND_ANDROID : IMAGES.BACKGROUND}
          resizeMode={isAndroid ? 'cover' : 'repeat'}
          style={[StyleSheet.absoluteFill, styles.paper]}
        />
        {children}
        <View style={styles.tape}>{tape}</View>
      </View>
      <ButtonPair
        left={{ title: t('sp1203.buttonLeft'), onPress: share, disabled }}
        right={{ ...home, disabled }}
        style={styles.buttons}
      />
    </View>
  );
}

const styles = {
  // On narrow phones, the paper would lie on the next memo, too.
  page: { flex: 1, alignItems: 'center', overflow: 'hidden' },
  air: { height: 58, flexShrink: 1 },
  picture: { alignItems: 'center', paddingVertical: 43 },
  paper: { width: 'auto', height: 'auto' },
  tape: { position: 'absolute', top: 2, left: 0, right: 0, alignItems: 'center' },
  buttons: { marginTop: 'auto', marginBottom: 72 },
} as const;
