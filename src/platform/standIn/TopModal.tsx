import { Modal, type ModalProps, Platform, StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

/** What the phone itself asks, above the app's popups: iOS opens no second `Modal` beside an open one. */
export function TopModal(props: ModalProps) {
  if (Platform.OS !== 'ios') return <Modal {...props} />;
  return (
    <FullWindowOverlay>
      <View style={StyleSheet.absoluteFill}>{props.children}</View>
    </FullWindowOverlay>
  );
}
