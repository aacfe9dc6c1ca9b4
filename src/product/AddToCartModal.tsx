import { StyleSheet, View } from 'react-native';

import { Button } from '../components/buttons/Button';
import { Dialog } from '../components/modals/Dialog';
import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';

interface AddToCartModalProps {
  isVisible: boolean;
  /** What was added. */
  name?: string;
  onGoToCart: () => void;
  onCountinueShoping: () => void;
  onClose: () => void;
}

/** Confirms what went into the cart. The caller hides it. */
export const AddToCartModal = ({
  isVisible,
  name,
  onGoToCart,
  onCountinueShoping,
  onClose,
}: AddToCartModalProps) => (
  <Dialog
    isVisible={isVisible}
    label={strings('A new product has been added')}
    onClose={onClose}
    backdrop="rgba(38, 74, 43, 0.4)"
    style={styles.card}
  >
    <Text role="heading" style={styles.title}>
      {strings('A new product has been added')}
    </Text>
    <Text style={styles.name}>{name}</Text>
    <View style={styles.buttons}>
      <Button
        title={strings('go to cart')}
        onPress={onGoToCart}
        style={styles.button}
        titleStyle={[styles.label, styles.cart]}
      />
      <View style={styles.rule} />
      <Button
        title={strings('Complete your shopping')}
        onPress={onCountinueShoping}
        style={styles.button}
        titleStyle={styles.label}
      />
    </View>
  </Dialog>
);

const styles = StyleSheet.create({
  card: {
    width: 350,
    maxWidth: '94%',
    gap: 16,
    paddingTop: 24,
    borderRadius: 12,
    backgroundColor: myColors.white,
  },
  title: {
    fontFamily: myfonts.Regular,
    fontSize: 16,
    textAlign: 'center',
    color: myColors.textPrimary,
  },
  name: {
    paddingHorizontal: 16,
    fontFamily: myfonts.Bold,
    fontSize: 18,
    textAlign: 'center',
    color: myColors.textDarkNew,
  },
  buttons: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: myColors.cardBorder },
  button: { flex: 1, minHeight: 52, paddingHorizontal: 4 },
  label: { fontFamily: myfonts.Medium, fontSize: 14, color: myColors.textDark },
  cart: { color: myColors.primary },
  rule: { width: 1, backgroundColor: myColors.cardBorder },
});
