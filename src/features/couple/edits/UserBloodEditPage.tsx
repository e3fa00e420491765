/*
 * Lets the user pick one of four blood types and save it to the profile. The choice lives in this
 * page's state until the button is pressed, and the eggs only report presses.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { EventKey } from '#/app/analytics/eventNames';
import { Button } from '#/ui/buttons/Button';
import { LoadingView } from '#/ui/loading/LoadingView';
import { Typography } from '#/ui/text/Typography';
import { FittedColumn, Rest, Space } from '#/ui/views/FittedColumn';
import { LeavablePage } from '#/ui/views/LeavablePage';
import { BloodSelectItem } from './BloodSelectItem';
import { useProfileUpdate } from './useProfileUpdate';

/**
 * `as const` keeps the four literals, from which the state below takes its type, so no other
 * string can be chosen.
 */
const TYPES = ['A', 'B', 'O', 'AB'] as const;

export function UserBloodEditPage() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // Starts undefined whatever the profile holds, so no egg is selected and the button stays
  // disabled until the first press.
  const [bloodType, setBloodType] = useState<(typeof TYPES)[number]>();
  const [save, isSaving] = useProfileUpdate(EventKey.BLOOD_TYPE_SET_SUCCESS);

  return (
    <LeavablePage title={t('user.bloodTypeTitle')} onLeave={() => navigation.goBack()}>
      <FittedColumn minHeight={400}>
        <Space height={80} />
        <Typography variant="title1Bold" role="heading">
          {t('user.pickBloodType')}
        </Typography>
        <Space height={52} />
        <View role="radiogroup" style={styles.eggs}>
          {TYPES.map((type) => (
            <BloodSelectItem
              key={type}
              title={type}
              isSelected={type === bloodType}
              onPress={() => setBloodType(type)}
            />
          ))}
        </View>
        <Rest />
        <Button
          title={t('common.confirm')}
          disabled={!bloodType || isSaving}
          onPress={() => save({ bloodType })}
        />
        <Space height={72} />
      </FittedColumn>
      <LoadingView visible={isSaving} />
    </LeavablePage>
  );
}

/**
 * Two eggs of 130 and a gap of 20 fill the 280 exactly, so the four wrap into two rows of two.
 * Changing the egg's size means changing this width.
 */
const styles = {
  eggs: { width: 280, flexDirection: 'row', flexWrap: 'wrap', gap: 20 },
} as const;
