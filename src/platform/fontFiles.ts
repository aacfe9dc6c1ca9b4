/** An open family of Arabic and Latin letters in every weight, under the names that the theme uses. */
export const fontFiles = {
  'MadaniArabic-Thin': require('@expo-google-fonts/alexandria/100Thin/Alexandria_100Thin.ttf'),
  // In its own weight, forms are hard to read outdoors.
  'MadaniArabic-ExtraLight': require('@expo-google-fonts/alexandria/300Light/Alexandria_300Light.ttf'),
  'MadaniArabic-Light': require('@expo-google-fonts/alexandria/300Light/Alexandria_300Light.ttf'),
  'MadaniArabic-Regular': require('@expo-google-fonts/alexandria/400Regular/Alexandria_400Regular.ttf'),
  MadaniArabicVariable: require('@expo-google-fonts/alexandria/400Regular/Alexandria_400Regular.ttf'),
  'MadaniArabic-Medium': require('@expo-google-fonts/alexandria/500Medium/Alexandria_500Medium.ttf'),
  'MadaniArabic-SemiBold': require('@expo-google-fonts/alexandria/600SemiBold/Alexandria_600SemiBold.ttf'),
  'MadaniArabic-Bold': require('@expo-google-fonts/alexandria/700Bold/Alexandria_700Bold.ttf'),
  'MadaniArabic-ExtraBold': require('@expo-google-fonts/alexandria/800ExtraBold/Alexandria_800ExtraBold.ttf'),
  'MadaniArabic-Black': require('@expo-google-fonts/alexandria/900Black/Alexandria_900Black.ttf'),
  'Manrope-Regular': require('@expo-google-fonts/manrope/400Regular/Manrope_400Regular.ttf'),
  'Manrope-Bold': require('@expo-google-fonts/manrope/700Bold/Manrope_700Bold.ttf'),
} satisfies Record<string, number>;
