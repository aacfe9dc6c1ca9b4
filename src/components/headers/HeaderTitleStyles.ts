/*
 * Holds the text looks, logo sizes and boxes that headers share; `HeaderTitle`, for one, takes its
 * `name` from here. The sheet is created once, when the module loads, so `screenWidth` and the
 * results of `w` are those of that moment and don't follow a later change of the window. Some
 * measures go through `w` while others, such as the height of `departmentsList`, are plain
 * numbers.
 */
import { StyleSheet } from 'react-native';

import { myfonts } from '../../core/theme/myfonts';
import { screenWidth, w } from '../../core/theme/sizing';
import { myColors } from '../../core/theme/Theme';

/**
 * The weight of a text is chosen by its font family; no style here sets `fontWeight`.
 */
const { Regular, Medium, Light } = myfonts;
/**
 * Read from the fixed `myColors`, not from the `useMyColors` hook, which can't be called outside a
 * component.
 */
const { primary, textDark, textDarkNew, textPrimary, white } = myColors;

/** Titles, and what stands around them on the pages of restaurants and shops. */
export const HeaderTitleStyles = StyleSheet.create({
  name: { fontFamily: Medium, fontSize: 18, color: '#171717' },
  resturantName: { fontFamily: Medium, fontSize: 17, color: textDarkNew },
  shopname: {
    width: w(154),
    fontFamily: Medium,
    fontSize: 12,
    lineHeight: 18.08,
    color: textDarkNew,
  },
  open: {
    alignSelf: 'flex-end',
    marginHorizontal: 4,
    fontFamily: Medium,
    fontSize: 12,
    lineHeight: 18.08,
    color: textDark,
  },
  time: {
    marginStart: 6,
    fontFamily: Light,
    fontSize: 10,
    lineHeight: 14.86,
    color: textPrimary,
  },
  rate: {
    marginHorizontal: w(4),
    fontFamily: Light,
    fontSize: 12,
    color: textDark,
  },
  rates: {
    marginHorizontal: w(3),
    fontFamily: Light,
    fontSize: 12,
    lineHeight: 17.83,
    textDecorationLine: 'underline',
    color: primary,
  },
  imgLogo: { width: w(64), height: w(64), borderRadius: 8.53 },
  departmentsList: {
    width: screenWidth,
    height: 36,
    marginVertical: 16,
    borderTopWidth: 0.5,
    borderBottomWidth: 0.5,
    borderColor: '#E5E5E5',
    backgroundColor: white,
  },
  shopWithTamara: { flexDirection: 'row', alignItems: 'center', marginTop: 5 },
  shopWithTamaraTxt: { marginEnd: 5, fontFamily: Regular, fontSize: 14, color: '#313131' },
  tamaraContainer: {
    width: 74,
    padding: 6,
    borderWidth: 1,
    borderColor: '#0A4C26',
    borderRadius: 4,
  },
  tamara: { width: 58, height: 8.2 },
});
