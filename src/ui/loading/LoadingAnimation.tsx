import { View } from 'react-native';
import { LOADING_SPRITES } from '../pictures/sprites';
import { LoopingSprite } from '../sprites/LoopingSprite';

export function LoadingAnimation({ size = 120 }: { size?: number }) {
  return (
    <View role="progressbar" style={styles.box}>
      <LoopingSprite sprite={LOADING_SPRITES.indicator1} width={size} />
    </View>
  );
}

const styles = { box: { alignItems: 'center', justifyContent: 'center' } } as const;
