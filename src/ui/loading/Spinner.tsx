import { ActivityIndicator } from 'react-native';

/** Takes the place of a label while a press is on its way. */
export function Spinner({ color }: { color: string }) {
  return <ActivityIndicator color={color} />;
}
