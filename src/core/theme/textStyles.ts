import { StyleSheet } from 'react-native';

import { myfonts } from './myfonts';
import { darvoMyColors, myColors } from './palettes';

const { Light, Regular, Medium, SemiBold } = myfonts;
const { textDarkNew: dark, textPrimary: grey, textPrimaryLight3: pale, primary, white } = myColors;

/** What texts are written in, by what they are for. A style that differs says just where. */
export const textStyles = StyleSheet.create({
  /** What a page of the market is all about, and what that costs. */
  subject: { fontFamily: Medium, fontSize: 20, lineHeight: 27, color: dark },
  subjectPrice: {
    fontFamily: SemiBold,
    fontSize: 20,
    lineHeight: 26,
    color: darvoMyColors.textColorInWhiteBG,
  },
  /** Of a page, a sheet or a panel. */
  heading: { fontFamily: Medium, fontSize: 18, lineHeight: 23, color: dark },
  /** Of a section. */
  title: { fontFamily: Medium, fontSize: 16, lineHeight: 21, color: dark },
  /** What a card is called, and the values on it. */
  name: { fontFamily: Medium, fontSize: 14, lineHeight: 19, color: dark },

  text: { fontFamily: Regular, fontSize: 14, lineHeight: 19, color: dark },
  /** For several lines, such as an address or a comment. */
  paragraph: { fontFamily: Regular, fontSize: 14, lineHeight: 21, color: dark },
  /** What stands aside: a subtitle, a label, a tab. */
  remark: { fontFamily: Regular, fontSize: 14, lineHeight: 19, color: grey },
  smallRemark: { fontFamily: Regular, fontSize: 12, lineHeight: 16, color: grey },
  /** What is told of a name below it: a kind, a seller, a time. */
  detail: { fontFamily: Light, fontSize: 14, lineHeight: 19, color: grey },
  smallDetail: { fontFamily: Light, fontSize: 12, lineHeight: 16, color: grey },

  /** One of several below each other: a choice, a sum. */
  row: { fontFamily: Regular, fontSize: 16, lineHeight: 21, color: dark },
  button: { fontFamily: Regular, fontSize: 16, lineHeight: 21, color: white },
  /** What is typed: with a line height it would stand too low on iOS. */
  field: { fontFamily: Regular, fontSize: 16, color: dark },

  price: { fontFamily: SemiBold, fontSize: 14, lineHeight: 19, color: primary },
  oldPrice: {
    fontFamily: Light,
    fontSize: 12,
    lineHeight: 16,
    textDecorationLine: 'line-through',
    color: pale,
  },
});
