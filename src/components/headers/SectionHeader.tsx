/*
 * Gives `SectionTitle` the look of a form or list heading: a medium font and, right behind the
 * title, "(optional)" or a red star. The marks are nested in the title's text, so they flow and
 * wrap with it.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { strings } from '../../core/localisation/Localization';
import { myfonts } from '../../core/theme/myfonts';
import { textStyles } from '../../core/theme/textStyles';
import { Text } from '../Text';
import { SectionTitle } from './SectionTitle';

interface SectionHeaderProps {
  title?: string;
  subTitle?: string;
  isOptional?: boolean;
  isRequired?: boolean;
  /** Makes the whole line a button that calls `onPress`. */
  isAll?: boolean;
  /**
   * Has no effect unless `isAll` is set too, as the line is otherwise drawn without a press
   * handler.
   */
  onPress?: () => void;
  /** Either sets the title in a little; neither is drawn. */
  iconSvgName?: string;
  imageUri?: string;
  style?: StyleProp<ViewStyle>;
}

export function SectionHeader({
  title,
  subTitle,
  isOptional = false,
  isRequired = false,
  isAll = false,
  onPress,
  iconSvgName,
  imageUri,
  style,
}: SectionHeaderProps) {
  // `titleStyle` comes after the base style in `SectionTitle`, so Medium replaces its SemiBold.
  return (
    <SectionTitle
      title={title}
      titleStyle={[styles.title, !!(iconSvgName || imageUri) && styles.setIn]}
      subTitle={subTitle}
      marks={
        <>
          {isOptional && <Text style={styles.optional}> ({strings('optional')})</Text>}
          {isRequired && <Text style={styles.required}> *</Text>}
        </>
      }
      onPress={isAll ? onPress : undefined}
      style={style}
    />
  );
}

const styles = StyleSheet.create({
  title: { fontFamily: myfonts.Medium },
  setIn: { marginStart: 12 },
  optional: { ...textStyles.detail, color: '#898989' },
  required: { color: '#EA1C1C' },
});
