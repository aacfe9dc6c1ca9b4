/*
 * Gives Button a default title, ground colour and side margin.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { FormStyles } from '../FormStyles';
import { Button } from './Button';

interface RegularButtonProps {
  title?: string;
  onPress?: () => void;
  bgColor?: string;
  /** The margin at its sides. */
  mh?: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * An empty title or bgColor falls back as well, while an mh of 0 is kept. `style` comes last and
 * wins.
 */
export const RegularButton = ({ title, onPress, bgColor, mh = 8, style }: RegularButtonProps) => (
  <Button
    title={title || 'OK'}
    onPress={onPress}
    style={[styles.box, { marginHorizontal: mh, backgroundColor: bgColor || '#0A4C26' }, style]}
    titleStyle={FormStyles.btnTxt}
  />
);

const styles = StyleSheet.create({ box: { height: 52, borderRadius: 8 } });
