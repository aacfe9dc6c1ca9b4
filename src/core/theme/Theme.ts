/*
 * Gives screens their colours, spacing and common styles. The palette depends on the section that
 * the app is in: one function reads it at the moment of the call, and a hook keeps a component up
 * to date. The shared styles stand apart from this, as their colours are fixed when the module
 * loads.
 */
import { StyleSheet } from 'react-native';

import { AppType, currentAppType } from '../AppType';
import { darvoMyColors, myColors, riruvMyColors, type Palette } from './palettes';
import { h, screenHeight, screenWidth, w } from './sizing';

export { darvoMyColors, myColors, riruvMyColors, type Palette };

/**
 * Any other section, and none at all, gets `myColors`.
 */
const paletteOf = (appType: AppType | undefined): Palette => {
  if (appType === AppType.MARKET) return darvoMyColors;
  if (appType === AppType.Auction) return riruvMyColors;
  return myColors;
};

/** The palette of the section at this moment. Components use the hook, which follows a change. */
export const getMyColors = () => paletteOf(currentAppType.get());
/**
 * As a hook, it may be called only while a component renders.
 */
export const useMyColors = () => paletteOf(currentAppType.useValue());

export const Spacing = {
  pagePaddingVertical: h(10),
  mediumPagePaddingVertical: h(15),
  largePagePaddingVertical: h(20),
  pagePaddingHorizontal: w(10),
  mediumPagePaddingHorizontal: w(15),
  largePagePaddingHorizontal: w(20),
};

/**
 * Created once with `myColors`, so these don't change with the section; a component that should
 * follow it takes its colours from the hook. The top corners of `backgroundGrey` each have half
 * the screen's width as radius, so they meet in the middle as an arch: 200 and 200 on a width of
 * 400.
 */
export const defultStyles = StyleSheet.create({
  container: { flex: 1, backgroundColor: myColors.white },
  containerNew: { flex: 1, backgroundColor: myColors.bgcolor },
  rowStyle: { flexDirection: 'row', justifyContent: 'space-between' },
  buttonStyle: {
    paddingVertical: 18,
    borderRadius: 8,
    marginHorizontal: 8,
    marginBottom: 16,
    backgroundColor: '#0A4C26',
    borderWidth: 1,
    borderColor: '#555555',
  },
  headerText1Style: {},
  headerText2Style: {},
  headerText3Style: {},
  bodyText1Style: {},
  bodyText2Style: {},
  backgroundGrey: {
    flex: 1,
    backgroundColor: '#F3F3F3',
    width: screenWidth,
    minHeight: screenHeight,
    borderTopStartRadius: screenWidth / 2,
    borderTopEndRadius: screenWidth / 2,
  },
  line: { width: '100%', borderTopWidth: 0.6, borderTopColor: myColors.borderLine },
  rowSpaceBetween: {
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: w(3),
  },
});
