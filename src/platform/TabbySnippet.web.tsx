/*
 * Stands in for the instalment widget in browsers: a fixed line with a logo and one translated
 * text, whatever price it is given. It takes the same props as the phone's component, so pages can
 * use either one unchanged.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { strings } from '../core/localisation/Localization';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';
import type { TabbySnippetProps } from './TabbySnippet';
import { useTextStart } from './useTextStart';

/** The instalment kit runs on phones only; this is as high as what it shows. */
export const TabbySnippet = (_: TabbySnippetProps) => (
  <View style={styles.line}>
    <Image source={require('../assets/PNG/tabby.png')} resizeMode="contain" style={styles.logo} />
    <Text style={[useTextStart(), styles.text]}>{strings('Tabby')}</Text>
  </View>
);

/**
 * `flexShrink` lets a long text wrap beside the logo instead of running out of the row.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 90,
    paddingHorizontal: 16,
  },
  logo: { width: 48, height: 20 },
  text: { flexShrink: 1, fontFamily: myfonts.Regular, fontSize: 14, color: myColors.textDarkNew },
});
