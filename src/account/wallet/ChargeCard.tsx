/*
 * Shows a person with picture, name and phone, either as a radio row to choose from or as a plain
 * row. Both forms share the same content. The parent holds the choice and passes it in as
 * checkedItem.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { RadioRing } from '../../components/choices/RadioRing';
import { Portrait } from '../../components/Portrait';
import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { myfonts } from '../../core/theme/myfonts';
import { myColors } from '../../core/theme/Theme';

export interface ChargeCardProps {
  name?: string;
  phone?: string;
  /** Of the picture; without it an icon stands in for one. */
  imageUri?: string;
  /**
   * The default of 48 and the padding of 8 above and below make up the row's minHeight of 64; a
   * larger picture makes the row taller.
   */
  pictureSize?: number;
  /**
   * Has no effect together with noSelection, and neither has onPress.
   */
  checkedItem?: boolean;
  /** It stands alone, and can't be chosen. */
  noSelection?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Somebody who can get money. */
export function ChargeCard({
  name,
  phone,
  imageUri,
  pictureSize = 48,
  checkedItem = false,
  noSelection = false,
  onPress,
  style,
}: ChargeCardProps) {
  // Built once for both forms. An empty or missing name leaves out its line, so the phone stands
  // alone beside the picture.
  const party = (
    <>
      <Portrait uri={imageUri} size={pictureSize} />
      <View style={styles.texts}>
        {!!name && <Text style={styles.name}>{name}</Text>}
        <Text style={styles.phone}>{phone}</Text>
      </View>
    </>
  );
  // A plain View, so that screen readers don't announce a radio button where nothing can be
  // chosen. It also goes without the ring and the dividing line.
  if (noSelection) return <View style={[styles.row, style]}>{party}</View>;
  return (
    <Touchable
      role="radio"
      aria-checked={checkedItem}
      onPress={onPress}
      style={[styles.row, styles.line, style]}
    >
      {party}
      <RadioRing checked={checkedItem} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 64, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  line: { borderBottomWidth: 1, borderBottomColor: myColors.cardBorder },
  texts: { flex: 1, alignItems: 'flex-start', gap: 4 },
  name: { fontFamily: myfonts.Medium, fontSize: 14, color: myColors.textDarkNew },
  phone: { fontFamily: myfonts.Regular, fontSize: 14, color: myColors.textPrimary },
});
