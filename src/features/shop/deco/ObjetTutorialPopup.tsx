import { useTranslation } from 'react-i18next';
import { Button } from '#/ui/buttons/Button';
import { useDimensions } from '#/ui/hooks/useDimensions';
import { POPUP_MARGIN_VALUE } from '#/ui/layout';
import { IMAGES } from '#/ui/pictures/shop';
import { PopupCard } from '#/ui/popups/PopupCard';
import { PopupModal } from '#/ui/popups/PopupModal';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';

type Props = { isVisible: boolean; onPressConfirm: () => void };

/** Says where furniture is that the couple has bought. */
export function ObjetTutorialPopup({ isVisible, onPressConfirm }: Props) {
  const { t } = useTranslation();
  const { mono150 } = usePairloTheme().theme.main.colors;
  const width = useDimensions().width - 2 * POPUP_MARGIN_VALUE;
  const title = t('objet.petSpaceTutorialModalTitle');
  return (
    <PopupModal visible={isVisible} label={title} onBack={onPressConfirm} isContentWhole>
      <PopupCard style={[styles.card, { width, backgroundColor: mono150 }]}>
        <Typography variant="body1Bold">{title}</Typography>
        <Picture source={IMAGES.OBJET_TUTORIAL} resizeMode="contain" style={styles.picture} />
        <Typography variant="body2Regular" style={styles.text}>
          {t('objet.petSpaceTutorialModalDesc')}
        </Typography>
        <Button title={t('common.confirm')} onPress={onPressConfirm} />
      </PopupCard>
    </PopupModal>
  );
}

const styles = {
  card: { gap: 16, paddingHorizontal: 10 },
  picture: { width: '100%', maxWidth: 340, height: undefined, aspectRatio: 340 / 190 },
  text: { marginBottom: 6 },
} as const;
