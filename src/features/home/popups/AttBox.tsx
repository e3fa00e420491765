/*
 * Lays out the explanation that comes before the tracking prompt: pictures, a title, a text and
 * one button. It asks for nothing itself; the press goes to the parent, which shows the box in a
 * popup and carries on from there.
 */
import { useTranslation } from 'react-i18next';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { Button } from '#/ui/buttons/Button';
import { ATT_IDFA } from '#/ui/pictures/byLanguage';
import { IMAGES } from '#/ui/pictures/images';
import { PopupCard } from '#/ui/popups/PopupCard';
import { Typography } from '#/ui/text/Typography';
import { Picture } from '#/ui/views/Picture';

/** Says why the phone is about to ask whether Pairlo may track. */
export function AttBox({ onPressConfirm }: { onPressConfirm: () => void }) {
  const { t } = useTranslation();
  // Selects the picture's language, while the texts follow i18next, so the two can differ if the
  // couple's locale is not the app's language.
  const coupleLocale = useGlobalStore((state) => state.coupleLocale);
  return (
    <PopupCard style={styles.card}>
      <Picture source={IMAGES.PEBBLE} resizeMode="contain" style={styles.pebble} />
      <Typography variant="body1Bold">{t('att.attTitle')}</Typography>
      <Picture source={ATT_IDFA[coupleLocale]} resizeMode="contain" style={styles.picture} />
      <Typography variant="body2Regular" style={styles.text}>
        {t('att.attBody')}
      </Typography>
      <Button title={t('common.next')} onPress={onPressConfirm} />
    </PopupCard>
  );
}

const styles = {
  card: { maxWidth: 340 },
  pebble: { width: 50, height: 50, marginBottom: 8 },
  picture: { width: 300, height: 180 },
  text: { marginBottom: 20 },
} as const;
