/*
 * Explains the game with a picture and a text, above one button for the help page and one to
 * confirm. It keeps no state of its own: the game decides when it is visible. The confirm button
 * and a press on the backdrop both call onConfirm, by which the game hides it, lets the animation
 * go on and waits for events again.
 */
import { useTranslation } from 'react-i18next';
import { EXTERNAL_LINK } from '#/app/config/constants';
import { useGlobalStore } from '#/app/session/useGlobalStore';
import { openLink } from '#/platform/links';
import { ButtonPair } from '#/ui/buttons/ButtonPair';
import { IMAGES } from '#/ui/pictures/petMeal';
import { PopupCard } from '#/ui/popups/PopupCard';
import { PopupView } from '#/ui/popups/PopupView';
import { Typography } from '#/ui/text/Typography';
import { Picture } from '#/ui/views/Picture';

type Props = { isVisible: boolean; onConfirm: () => void };

/** How the game goes. Its odds stand on the help page. */
export function PetMealTutorialPopup({ isVisible, onConfirm }: Props) {
  const { t } = useTranslation();
  // The help page is picked by the couple's locale, while the texts here come from the app's
  // translations.
  const coupleLocale = useGlobalStore((state) => state.coupleLocale);
  return (
    <PopupView visible={isVisible} label={t('petMeal.tutorialTitle')} onPressBackDrop={onConfirm}>
      <PopupCard style={styles.card}>
        <Typography variant="body1Bold" role="heading">
          {t('petMeal.tutorialTitle')}
        </Typography>
        <Picture source={IMAGES.PET_MEAL_TUTORIAL} resizeMode="contain" style={styles.picture} />
        <Typography variant="body2Regular" style={styles.text}>
          {t('petMeal.tutorialDescription')}
        </Typography>
        <ButtonPair
          width={140}
          textVariant="body1Bold"
          left={{
            title: t('notice.noticeDetail'),
            // The popup stays open behind the page. A link that can't be opened is passed over;
            // without the catch it would be an unhandled rejection.
            onPress: () => openLink(EXTERNAL_LINK.PET_MEAL_FAQ[coupleLocale]).catch(() => {}),
          }}
          right={{ title: t('common.confirm'), onPress: onConfirm }}
          style={styles.buttons}
        />
      </PopupCard>
    </PopupView>
  );
}

const styles = {
  card: { paddingHorizontal: 0, gap: 12 },
  picture: { width: 298, maxWidth: '100%', height: 190 },
  text: { paddingHorizontal: 14 },
  buttons: { gap: 10, marginTop: 8 },
} as const;
