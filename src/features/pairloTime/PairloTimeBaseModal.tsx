/*
 * Draws the frame that the notices of this feature share: a strip of paper between two edge
 * pictures, shown by PopupModal, with the caller's children inside. It holds no state: isOpen
 * comes from the caller, and closing is left to the caller's onClose. One edge picture serves both
 * ends, turned by 180 degrees for the lower one.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { APP_MAX_WIDTH } from '#/ui/layout';
import { IMAGES } from '#/ui/pictures/images';
import { PopupModal } from '#/ui/popups/PopupModal';
import { Picture } from '#/ui/views/Picture';

type Props = {
  isOpen: boolean;
  label: string;
  /** For the phone's back button. A press beside the paper does nothing. */
  onClose: () => void;
  children: ReactNode;
};

/** A strip of paper across the darkened screen. */
export function PairloTimeBaseModal({ isOpen, label, onClose, children }: Props) {
  return (
    <PopupModal visible={isOpen} label={label} onBack={onClose} isWide>
      <View style={styles.strip}>
        <Picture source={IMAGES.LOOSE_EDGE} resizeMode="stretch" style={styles.edge} />
        <View style={styles.paper}>
          <Picture
            source={IMAGES.BACKGROUND}
            resizeMode="repeat"
            style={[StyleSheet.absoluteFill, styles.texture]}
          />
          <ScrollView
            style={styles.scroller}
            contentContainerStyle={styles.content}
            alwaysBounceVertical={false}
          >
            {children}
          </ScrollView>
        </View>
        <Picture
          source={IMAGES.LOOSE_EDGE}
          resizeMode="stretch"
          style={[styles.edge, styles.lowerEdge]}
        />
      </View>
    </PopupModal>
  );
}

/**
 * The strip is at most 600 high and its edges take 10 each, which leaves 580 for the paper. Only
 * the paper may shrink, so longer content scrolls between the edges instead of pushing the lower
 * one out.
 */
const styles = {
  strip: { width: '100%', maxWidth: APP_MAX_WIDTH, maxHeight: 600, alignSelf: 'center' },
  edge: { width: '100%', height: 10 },
  lowerEdge: { transform: [{ rotate: '180deg' }] },
  paper: { flexShrink: 1 },
  texture: { width: '100%', height: '100%' },
  scroller: { flexGrow: 0 },
  content: { alignItems: 'center', paddingHorizontal: 20, paddingTop: 22, paddingBottom: 24 },
} as const;
