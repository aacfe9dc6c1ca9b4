/*
 * Builds a family of text components from one factory, `headerText`, each with a fixed look that
 * `color`, `fontSize` and `fontFamily` can replace one by one. Without `onPress` a component is a
 * plain text. With it, the text is wrapped in a button and the caller's style is divided between
 * the two.
 */
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { myfonts } from '../../core/theme/myfonts';
import { myColors } from '../../core/theme/Theme';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

interface HeaderTextProps {
  text?: string | number;
  onPress?: () => void;
  /** Adds to the text's look but can't change it: that is what the next three are for. */
  style?: StyleProp<TextStyle>;
  color?: string;
  fontSize?: number;
  fontFamily?: string;
  numberOfLines?: number;
}

const { primary, textPrimary } = myColors;
const { Regular, Medium, SemiBold, Light, ExtraLight } = myfonts;

/**
 * `more` is spread last, so it could also replace one of the four values before it. `headerText`
 * can be called this early because function declarations are hoisted.
 */
const text = (
  fontSize: number,
  fontFamily: string,
  color: string,
  lineHeight: number,
  more?: TextStyle,
) => headerText({ fontSize, fontFamily, color, lineHeight, ...more });

/** Texts with looks that theme/textStyles lacks. */
export const HeaderText1 = text(22, Medium, '#262626', 33, { letterSpacing: 0.03 });
export const HeaderText2 = text(20, Medium, primary, 25);
export const HeaderText3 = text(20, ExtraLight, textPrimary, 25);
export const HeaderText4 = text(16, Regular, primary, 24, {
  letterSpacing: 0.03,
  textAlign: 'center',
});
export const HeaderText5 = text(18, ExtraLight, textPrimary, 25, { textAlign: 'center' });
export const HeaderText6 = text(18, Light, textPrimary, 25);
export const HeaderText7 = text(18, SemiBold, textPrimary, 25);
export const HeaderText8 = text(18, Medium, textPrimary, 25);
export const HeaderText9 = text(16, ExtraLight, textPrimary, 20);
export const HeaderText10 = text(14, ExtraLight, textPrimary, 20, { textAlign: 'center' });

const Note = text(16, Regular, '#737373', 24, { letterSpacing: 0.03, textAlign: 'center' });

interface SubtextProps extends Pick<HeaderTextProps, 'text' | 'onPress' | 'style'> {
  /** The margin at its sides. */
  mh?: number;
}

/** The line under a heading. */
export const Subtext = ({ mh, style, ...rest }: SubtextProps) => (
  <Note {...rest} style={[style, { marginTop: 8, marginHorizontal: mh || 45 }]} />
);

/**
 * The look supplies the defaults of the props. `lineHeight` is not among them: a `HeaderText2`
 * drawn with `fontSize` 16 keeps its line height of 25.
 */
function headerText(look: TextStyle) {
  return function HeaderText({
    text,
    onPress,
    style,
    color = look.color as string,
    fontSize = look.fontSize,
    fontFamily = look.fontFamily,
    numberOfLines,
  }: HeaderTextProps) {
    const given = StyleSheet.flatten(style) ?? {};
    // Stands after the caller's style in the arrays below, and the later entry wins: a `fontSize`
    // inside `style` has no effect, whereas a margin gets through.
    const sheet = [look, { color, fontSize, fontFamily }];

    if (!onPress) {
      return (
        <Text style={[given, sheet]} numberOfLines={numberOfLines}>
          {text}
        </Text>
      );
    }
    // With `{ marginTop: 8, textDecorationLine: 'underline' }` the margin goes to the button and
    // the underline to the text.
    const entries = Object.entries(given);
    const ofText = Object.fromEntries(entries.filter(([name]) => isOfLetters(name)));
    const ofBox = Object.fromEntries(entries.filter(([name]) => !isOfLetters(name)));
    return (
      <Touchable small onPress={onPress} style={ofBox}>
        <Text style={[ofText, sheet]} numberOfLines={numberOfLines}>
          {text}
        </Text>
      </Touchable>
    );
  };
}

/**
 * Goes by how the name begins, so `textAlign` and `lineHeight` pass, and `padding` or `width`
 * don't.
 */
const isOfLetters = (styleName: string) => /^(text|font|letter|line)/.test(styleName);
