import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Typography } from '#/ui/text/Typography';
import { timeCapsuleUtil } from './timeCapsuleUtil';

const { checkTimeCapsuleFeatureVisible, countDown } = timeCapsuleUtil;

/** Counts down, and stands still once the time has come: the letter opens with the next visit. */
export function CoupleTimeCapsuleTimer({ targetDateString }: { targetDateString: string }) {
  const [label, setLabel] = useState(() => countDown(targetDateString));
  useEffect(() => {
    setLabel(countDown(targetDateString));
    const timer = setInterval(() => {
      if (checkTimeCapsuleFeatureVisible({ dateRight: targetDateString })) clearInterval(timer);
      else setLabel(countDown(targetDateString));
    }, 1000);
    return () => clearInterval(timer);
  }, [targetDateString]);

  return (
    <View style={styles.pill}>
      <Typography variant="title3Bold" style={styles.label}>
        {label}
      </Typography>
    </View>
  );
}

const styles = {
  pill: {
    height: 33,
    justifyContent: 'center',
    paddingHorizontal: 18,
    borderRadius: 17,
    backgroundColor: '#fffaf0',
  },
  // Digits of one width, or the pill would shake every second.
  label: { fontVariant: ['tabular-nums'] },
} as const;
