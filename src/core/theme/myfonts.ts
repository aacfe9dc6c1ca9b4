/** Font families by weight. The files are named in platform/fonts. */
export const myfonts = {
  ExtraBold: 'MadaniArabic-ExtraBold',
  Regular: 'MadaniArabic-Regular',
  Bold: 'MadaniArabic-Bold',
  SemiBold: 'MadaniArabic-SemiBold',
  Light: 'MadaniArabic-Light',
  Thin: 'MadaniArabic-Thin',
  Medium: 'MadaniArabic-Medium',
  Black: 'MadaniArabic-Black',
  ExtraLight: 'MadaniArabic-ExtraLight',
  Variable: 'MadaniArabicVariable',
  ManRegular: 'Manrope-Regular',
  ManBold: 'Manrope-Bold',
} as const;
