/*
 * Draws a row with a search button, whatever the caller puts beside it, and a back button at the
 * far end. What a search does is left to the caller, while going back is done here through the
 * navigation around it.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '../../components/buttons/Button';
import { HeaderSVG } from '../../components/icons/HeaderSVG';
import { SVG } from '../../components/icons/SVG';
import { isRTL, strings } from '../../core/localisation/Localization';
import { textStyles } from '../../core/theme/textStyles';
import { myColors, useMyColors } from '../../core/theme/Theme';

interface SearchAndBackProps {
  /** Left out while there is nothing to search. */
  onSearch?: () => void;
  /** Stands beside the search. */
  beside?: ReactNode;
}

/** The way to the search, and the way back. */
export function SearchAndBack({ onSearch, beside }: SearchAndBackProps) {
  const { goBack } = useNavigation();
  const { primary, white } = useMyColors();

  // The arrow of the back button is chosen by isRTL, since back points to the right where text
  // runs from right to left.
  return (
    <View style={styles.row}>
      {onSearch && (
        <Button
          title={strings('Search')}
          before={<SVG source="SearchDarvo" color={myColors.white} style={styles.icon} />}
          onPress={onSearch}
          style={[styles.pill, { backgroundColor: myColors.discountRed }]}
          titleStyle={textStyles.button}
        />
      )}
      {beside}
      <Button
        title={strings('Back')}
        before={<HeaderSVG source={isRTL ? 'ArrowRight' : 'ArrowLeft'} color={white} />}
        onPress={goBack}
        style={[styles.pill, styles.back, { backgroundColor: primary }]}
        titleStyle={[textStyles.button, { color: white }]}
      />
    </View>
  );
}

/**
 * The auto margin takes up the free width before the back button, which so stays at the end even
 * when nothing else is in the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16 },
  pill: { minWidth: 104, height: 44, paddingHorizontal: 16, borderRadius: 22 },
  icon: { marginEnd: 8 },
  back: { marginStart: 'auto' },
});
