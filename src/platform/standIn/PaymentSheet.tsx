import { Pressable, StyleSheet, Text, View } from 'react-native';
import { RUBY_PACKS, storeId } from '#/rules';
import { BottomSheet } from './BottomSheet';
import { PHONE } from './look';
import { TextButton } from './TextButton';
import { words } from './words';

const nameOf = (productId: string) => {
  const pack = Object.entries(RUBY_PACKS).find(([name]) => storeId(name) === productId);
  return pack ? words.storeRubies(pack[1]) : words.storeGold;
};

type Props = {
  productId: string;
  price: string;
  onPay: () => void;
  onFail: (code: 'CANCELLED' | 'UNKNOWN') => void;
};

export function PaymentSheet({ productId, price, onPay, onFail }: Props) {
  const cancel = () => onFail('CANCELLED');
  const name = nameOf(productId);
  return (
    <BottomSheet label={name} onClose={cancel}>
      <View style={styles.row}>
        <Text style={styles.note}>{words.app}</Text>
        <TextButton label={words.cancel} onPress={cancel} />
      </View>
      <View style={[styles.row, styles.product]}>
        <Text role="heading" style={styles.name}>
          {name}
        </Text>
        <Text style={styles.name}>{price}</Text>
      </View>
      <Pressable
        role="button"
        aria-label={words.pay(price)}
        onPress={onPay}
        style={({ pressed }) => [styles.pay, pressed && styles.pressed]}
      >
        <Text style={styles.payLabel}>{words.pay(price)}</Text>
      </Pressable>
      <Text style={styles.note}>{words.noMoneyMoves}</Text>
      <TextButton label={words.failPayment} onPress={() => onFail('UNKNOWN')} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  product: { padding: 16, borderRadius: 10, backgroundColor: PHONE.white },
  name: { fontFamily: PHONE.font, fontSize: 20, fontWeight: '600', color: PHONE.text },
  note: { fontFamily: PHONE.font, fontSize: 13, color: PHONE.faintText },
  pay: {
    minHeight: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: PHONE.blue,
  },
  pressed: { opacity: 0.8 },
  payLabel: { fontFamily: PHONE.font, fontSize: 17, fontWeight: '600', color: PHONE.white },
});
