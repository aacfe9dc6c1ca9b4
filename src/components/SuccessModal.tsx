/*
 * Shows a card with the logo, a title, an optional description and up to two buttons over a
 * full-screen backdrop. It keeps no state: visibility comes in as a prop, and a press just calls
 * the caller's function. One flag, taken from renderBtn, decides both how the buttons are laid out
 * and how each of them is sized and outlined.
 */
import { Image, Modal, Pressable, StyleSheet, View, useWindowDimensions } from 'react-native';

import { useMyColors } from '../core/theme/Theme';
import { myfonts } from '../core/theme/myfonts';
import { w } from '../core/theme/sizing';
import { PngImages } from './PngImages';
import { Text } from './Text';

interface SuccessModalProps {
  isVisible?: boolean;
  title?: string;
  description?: string;
  /**
   * A button is drawn only if its title isn't empty; an action without a title can't be reached.
   */
  leftTitle?: string;
  leftAction?: () => void;
  rightTitle?: string;
  /**
   * Pressing doesn't hide the notice, so the action has to see to that itself where it should go
   * away.
   */
  rightAction?: () => void;
  /** The back key and a tap beside the card. Without it the notice can't be left that way. */
  onClose?: () => void;
  /** "List" stacks the buttons; otherwise they stand in a row, which has room for one. */
  renderBtn?: 'List' | '';
}

/** A notice in the middle of the screen, with one or two buttons. The caller hides it. */
export function SuccessModal({
  isVisible = false,
  title,
  description,
  leftTitle,
  leftAction,
  rightTitle,
  rightAction,
  onClose,
  renderBtn = '',
}: SuccessModalProps) {
  // Follows rotation and resizing. In a window 390 wide the card is 358, which leaves 16 on either
  // side.
  const { width } = useWindowDimensions();
  const stacked = renderBtn === 'List';

  // The pressable that fills the backdrop comes before the card and so lies beneath it: a tap on
  // the card doesn't close the notice. Screen readers and the keyboard pass over it, as it has
  // nothing to say.
  return (
    <Modal visible={isVisible} transparent animationType="fade" onRequestClose={onClose}>
      <View style={styles.backdrop}>
        <Pressable
          style={StyleSheet.absoluteFill}
          onPress={onClose}
          accessible={false}
          focusable={false}
        />
        <View style={[styles.card, { width: width - 32 }]}>
          <Image source={PngImages.LogoNew} style={styles.logo} accessible={false} />
          <Text style={styles.title}>{title}</Text>
          {!!description && <Text style={styles.description}>{description}</Text>}
          <View style={stacked ? styles.list : styles.row}>
            {!!leftTitle && <Button title={leftTitle} stacked={stacked} onPress={leftAction} />}
            {!!rightTitle && (
              <Button title={rightTitle} stacked={stacked} filled onPress={rightAction} />
            )}
          </View>
        </View>
      </View>
    </Modal>
  );
}

interface ButtonProps {
  title: string;
  stacked: boolean;
  /**
   * Paints the button in the theme's primary colour with a white label; otherwise the label itself
   * has that colour.
   */
  filled?: boolean;
  onPress?: () => void;
}

function Button({ title, stacked, filled = false, onPress }: ButtonProps) {
  const { width } = useWindowDimensions();
  const { primary } = useMyColors();

  // Later styles win, so the fill and the pressed look are laid over the shape. A stacked button
  // is 250 wide with an outline. One in a row takes nearly the width of the window and has no
  // outline, and maxWidth keeps it from growing beyond its row.
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        stacked ? [styles.stackedButton, { borderColor: primary }] : { width: width - w(48) },
        filled && { backgroundColor: primary },
        pressed && styles.pressed,
      ]}
    >
      <Text
        style={[
          styles.label,
          stacked && styles.stackedLabel,
          { color: filled ? '#FFFFFF' : primary },
        ]}
      >
        {title}
      </Text>
    </Pressable>
  );
}

/**
 * The backdrop's colour is fully opaque, so the page behind is hidden once the fade is over,
 * although the modal itself is transparent.
 */
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(38, 74, 43, 1)',
  },
  card: { alignItems: 'center', padding: 20, borderRadius: 16, backgroundColor: '#F5F5F5' },
  logo: { width: 87, height: 87, marginBottom: 16 },
  title: { fontFamily: myfonts.Regular, fontSize: w(16), textAlign: 'center', color: '#000000' },
  description: {
    marginTop: 8,
    fontFamily: myfonts.Light,
    fontSize: w(16),
    textAlign: 'center',
    color: '#000000',
  },
  row: { flexDirection: 'row', marginTop: 20 },
  list: { marginTop: 20, gap: 12 },
  button: {
    maxWidth: '100%',
    minHeight: 45,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
  },
  stackedButton: { width: 250, borderWidth: 1 },
  pressed: { opacity: 0.8 },
  label: { fontFamily: myfonts.Regular, fontSize: w(16) },
  stackedLabel: { fontSize: w(17) },
});
