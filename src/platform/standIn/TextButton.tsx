import { Pressable, StyleSheet, Text } from 'react-native';
import { PHONE } from './look';

type Props = { label: string; onPress: () => void; isDisabled?: boolean; color?: string };

export function TextButton({ label, onPress, isDisabled, color = PHONE.blue }: Props) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={isDisabled}
      onPress={onPress}
      style={styles.button}
    >
      <Text style={[styles.label, { color: isDisabled ? PHONE.faintText : color }]}>{label}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // As high as a finger needs, without pushing its neighbours away.
  button: { minHeight: 44, marginVertical: -10, justifyContent: 'center' },
  label: { fontFamily: PHONE.font, fontSize: 17 },
});
