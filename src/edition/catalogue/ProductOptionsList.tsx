/*
 * Lays out the values of one section as boxes that wrap into rows, each with a picture, a small
 * name and a value as far as these are given.
 */
import { StyleSheet, View } from 'react-native';

import { Picture } from '../../components/Picture';
import { Text } from '../../components/Text';
import { textStyles } from '../../core/theme/textStyles';
import { myColors } from '../../core/theme/Theme';
import type { OptionProps } from '../../product/OptionSection';

/** What is to be known of a product, in boxes. */
export const ProductOptionsList = ({ section }: Pick<OptionProps, 'section'>) => (
  <View style={styles.boxes}>
    {section.values.map(({ id, title, image, value }) => (
      <ProductOptionsCard key={id} name={title} icon={image} value={value} />
    ))}
  </View>
);

interface ProductOptionsCardProps {
  name?: string;
  /** The address of a picture. */
  icon?: string;
  value?: string;
}

/**
 * The !! leaves out an empty string like a missing one. Without it the empty string itself would
 * land in the View, and React Native takes no text outside a Text.
 */
const ProductOptionsCard = ({ name, icon, value }: ProductOptionsCardProps) => (
  <View style={styles.box}>
    {!!icon && <Picture uri={icon} contentFit="contain" style={styles.icon} />}
    <View style={styles.texts}>
      {!!name && <Text style={textStyles.smallRemark}>{name}</Text>}
      {!!value && <Text style={textStyles.name}>{value}</Text>}
    </View>
  </View>
);

/**
 * With a minWidth of 30% no more than three boxes fit into a row, as four would need 120%. Through
 * flexGrow the boxes of a shorter row fill it.
 */
const styles = StyleSheet.create({
  boxes: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingTop: 8, paddingHorizontal: 16 },
  box: {
    minWidth: '30%',
    minHeight: 60,
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 15,
  },
  icon: { width: 22, height: 22 },
  texts: { flexShrink: 1 },
});
