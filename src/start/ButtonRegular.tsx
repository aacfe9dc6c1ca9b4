/*
 * Gives the shared `Button` the look of the start pages, with default colours and a border that
 * depends on `selected`.
 */
import { StyleSheet } from 'react-native';

import { Button } from '../components/buttons/Button';
import { myfonts } from '../core/theme/myfonts';
import { defultStyles } from '../core/theme/Theme';

interface ButtonRegularProps {
  title?: string;
  textClr?: string;
  bgColor?: string;
  /** Marks the chosen one of several buttons. */
  selected?: boolean;
  onPress?: () => void;
}

/**
 * The defaults stand in for undefined only, so an empty title stays empty. In the style list later
 * entries win: `bgColor` overrides any background from `buttonStyle`. Leaving `selected` out draws
 * the plain border, as false does.
 */
export const ButtonRegular = ({
  title = 'OK',
  textClr = '#FFFFFF',
  bgColor = '#0A4C26',
  selected,
  onPress,
}: ButtonRegularProps) => (
  <Button
    title={title}
    selected={selected}
    onPress={onPress}
    style={[
      defultStyles.buttonStyle,
      { backgroundColor: bgColor },
      selected ? styles.selected : styles.plain,
    ]}
    titleStyle={[styles.title, { color: textClr }]}
  />
);

const styles = StyleSheet.create({
  selected: { borderWidth: 1, borderColor: '#0A4C26' },
  plain: { borderWidth: 0.5, borderColor: 'rgba(229, 229, 229, 0.9)' },
  title: { fontFamily: myfonts.Regular, fontSize: 16 },
});
