import { RefreshControl, type RefreshControlProps } from 'react-native';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';

/** The phone's own sign of a list that is pulled down. */
export function PullControl(props: RefreshControlProps) {
  const { main700, mono100 } = usePairloTheme().theme.main.colors;
  return (
    <RefreshControl
      tintColor={main700}
      colors={[main700]}
      progressBackgroundColor={mono100}
      {...props}
    />
  );
}
