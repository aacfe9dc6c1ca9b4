/*
 * Draws a bar with a back button and, if the department has a name, a pill with that name which
 * opens the list of others.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Button } from '../components/buttons/Button';
import { ImageBackButton } from '../components/buttons/ImageBackButton';
import { PngImages } from '../components/PngImages';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';
import type { Department } from './records';

/**
 * Without onOpenList the pill still shows the name, but has neither the arrow nor anything to do
 * on a press.
 */
interface DepartmentsDropDownProps {
  /** Without its name the bar only leads back. */
  department?: Department;
  /**
   * Defaults to a function that does nothing, so the back button is drawn in any case and has
   * something to call.
   */
  goBack?: () => void;
  /** Missing while there is nothing else to choose. */
  onOpenList?: () => void;
}

/** The bar that names the department, and leads to the others. */
export const DepartmentsDropDown = ({
  department,
  goBack = () => {},
  onOpenList,
}: DepartmentsDropDownProps) => (
  <View style={styles.bar}>
    <ImageBackButton navigation={{ goBack }} />
    {!!department?.name && (
      <Button
        title={department.name}
        icon={onOpenList && <Image source={PngImages.DownArrow} style={styles.arrow} />}
        onPress={onOpenList}
        style={styles.pill}
        titleStyle={styles.name}
      />
    )}
  </View>
);

/**
 * flexShrink lets a long name give way within the row instead of pushing the pill past the edge.
 * The radius of 22 is half the least height of 44, which rounds the ends fully.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: '#F3F3F3',
  },
  pill: {
    flexShrink: 1,
    minHeight: 44,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 22,
    backgroundColor: myColors.white,
  },
  name: { fontFamily: myfonts.Medium, fontSize: 16, color: myColors.primary },
  arrow: { width: 12, height: 12, marginStart: 8, resizeMode: 'contain' },
});
