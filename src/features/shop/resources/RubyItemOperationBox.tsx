/*
 * The content of the popup in which a purchase or an exchange is confirmed. What it displays
 * follows from the props that are present: `amount` brings a row with a ruby, `localizedPrice` a
 * line of money, and `linkTitle` a link below the buttons. It holds no state and closes nothing
 * itself, so the callbacks have to do that.
 */
import { useTranslation } from 'react-i18next';
import { type ImageSourcePropType, View } from 'react-native';
import { ButtonPair } from '#/ui/buttons/ButtonPair';
import { TextButton } from '#/ui/buttons/TextButton';
import { IMAGES } from '#/ui/pictures/shop';
import { PopupCard } from '#/ui/popups/PopupCard';
import { TextLines } from '#/ui/text/TextLines';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';

type Props = {
  /**
   * Doesn't choose the price that is shown, only whether a missing price in money blocks the
   * purchase.
   */
  operation: 'getRuby' | 'useRuby';
  title: string;
  description: string;
  image?: ImageSourcePropType;
  /** The price in rubies. */
  amount?: number;
  /** The price in real money. */
  localizedPrice?: string;
  /**
   * Falls back to the general text for buying when it is left out or empty.
   */
  buttonText?: string;
  /** For want of rubies. */
  isDisabled?: boolean;
  linkTitle?: string;
  /**
   * Called only when the right button is enabled, that is, with a price present where one is
   * needed and `isDisabled` unset.
   */
  onPressConfirm: () => void;
  onPressBack: () => void;
  /**
   * Has an effect only together with `linkTitle`, without which no link is rendered.
   */
  onPressLink?: () => void;
};

/** Offers rubies for money, or pebbles for rubies. */
export function RubyItemOperationBox({
  operation,
  title,
  description,
  image,
  amount,
  localizedPrice,
  buttonText,
  isDisabled = false,
  linkTitle,
  onPressConfirm,
  onPressBack,
  onPressLink,
}: Props) {
  const { t } = useTranslation();
  const { colors } = usePairloTheme().theme.main;
  // An exchange for rubies never waits here, since its price is in `amount`. For 'getRuby' an
  // undefined or empty price means that it is still to come.
  const isPriceToCome = operation === 'getRuby' && !localizedPrice;

  // The order decides when several cases hold: a price still to come is named before a lack of
  // rubies, and the normal text appears only when neither applies. The first two cases are the
  // same ones that disable the button.
  const getLabel = () => {
    if (isPriceToCome) return t('cashShop.loadingRubyProduct');
    if (isDisabled) return t('cashShop.notEnoughGem');
    return buttonText || t('shop.buy');
  };

  return (
    <PopupCard>
      {image && <Picture source={image} resizeMode="contain" style={styles.picture} />}
      <Typography variant="title3Bold" style={styles.title}>
        {title}
      </Typography>
      <TextLines variant="body2Regular">{description}</TextLines>
      {amount !== undefined && (
        <View style={styles.price}>
          <Picture source={IMAGES.RUBY} resizeMode="contain" style={styles.ruby} />
          <Typography variant="number4">{amount}</Typography>
        </View>
      )}
      {localizedPrice ? (
        <Typography variant="title1Bold" style={[styles.money, { color: colors.mono800 }]}>
          {localizedPrice}
        </Typography>
      ) : null}
      <ButtonPair
        width={140}
        left={{ title: t('common.cancel'), onPress: onPressBack }}
        right={{
          title: getLabel(),
          disabled: isPriceToCome || isDisabled,
          onPress: onPressConfirm,
        }}
        style={styles.buttons}
      />
      {linkTitle && (
        <TextButton
          title={linkTitle}
          textVariant="body1Regular"
          onPress={onPressLink}
          style={styles.link}
        />
      )}
    </PopupCard>
  );
}

const styles = {
  picture: { width: 90, height: 90, marginTop: 2 },
  title: { marginTop: 8, marginBottom: 4 },
  price: { flexDirection: 'row', alignItems: 'center', gap: 3, marginTop: 10 },
  ruby: { width: 25, height: 25 },
  money: { marginTop: 10 },
  buttons: { marginTop: 16 },
  link: { marginTop: 16 },
} as const;
