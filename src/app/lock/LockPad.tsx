/*
 * Draws the page for entering a lock code, in two guises: "new" can be left by a button or by
 * going back, while "check" offers help instead. usePad keeps the entry and judges it; what it
 * returns goes to EggRow for showing, and the presses of PasswordInputBox go back to it.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Alert } from '#/platform/alert';
import { useBack } from '#/platform/backButton';
import { SubHeader } from '#/ui/headers/SubHeader';
import { ICONS } from '#/ui/pictures/icons';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { Typography } from '#/ui/text/Typography';
import { FittedColumn, Space } from '#/ui/views/FittedColumn';
import { OpacityAnimatedView } from '#/ui/views/OpacityAnimatedView';
import { EggRow } from './EggRow';
import { PasswordInputBox } from './PasswordInputBox';
import { type PadMode, usePad } from './usePad';

type Props = { mode: PadMode; onClose: () => void };

/**
 * PasswordAuthOrganizer draws nothing while closed, so each opening mounts this page anew and the
 * pad's state doesn't outlive a closing.
 */
export function LockPad({ mode, onClose }: Props) {
  const { t } = useTranslation();
  const pad = usePad(mode, onClose);
  const isNew = mode === 'new';
  // PasswordAuthOrganizer ignores the modal's own request to close, so going back has to be
  // answered here, and only for a new code.
  useBack(isNew, pad.close);

  // Used twice: as the visible heading and as the label of the egg row's progress bar.
  const prompt = isNew ? t('sp0711.messageFirst') : t('sp0711.messageCheck');
  return (
    <>
      {isNew ? (
        <SubHeader
          title={t('sp0711.headerTitleNew')}
          rightIcon={ICONS.LEAVE}
          onPressRight={pad.close}
        />
      ) : (
        <SubHeader
          title={LOGOTYPES.PAIRLO_LOGO}
          leftIcon={ICONS.TUTORIAL}
          leftLabel={t('sp0711.helpTitle')}
          onPressLeft={() => Alert.alert(t('sp0711.helpTitle'), t('sp0711.helpBody'))}
        />
      )}
      <FittedColumn minHeight={510}>
        <Space height={112} />
        <View style={styles.prompt}>
          <OpacityAnimatedView>
            <Typography variant="title1Regular" role="heading">
              {prompt}
            </Typography>
          </OpacityAnimatedView>
        </View>
        <Space height={28} />
        <EggRow filled={pad.filled} isWrong={pad.isWrong} label={prompt} />
        <View style={styles.gap} />
        <PasswordInputBox onPressNumber={pad.onPressNumber} onPressDelete={pad.onPressDelete} />
      </FittedColumn>
    </>
  );
}

/**
 * Where height is short, the gap above the digits may shrink from 50 to 22.
 */
const styles = {
  prompt: { minHeight: 30, paddingHorizontal: 20 },
  gap: { flexBasis: 50, flexShrink: 1, minHeight: 22 },
} as const;
