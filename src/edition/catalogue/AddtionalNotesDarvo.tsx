/*
 * Draws one section of a product's options as a text box labelled with the section's name; a
 * choice that isn't a string shows as empty text, and what is typed goes to onChoose.
 */
import { StyleSheet, View } from 'react-native';

import { TextArea } from '../../components/fields/TextArea';
import type { OptionProps } from '../../product/OptionSection';

/** A text of the customer's own, in a box. */
export const AddtionalNotesDarvo = ({ section, choice = '', onChoose }: OptionProps) => (
  <View style={styles.inset}>
    <TextArea
      value={typeof choice === 'string' ? choice : ''}
      onChangeText={onChoose}
      label={section.name}
      placeholder={section.name}
    />
  </View>
);

const styles = StyleSheet.create({ inset: { paddingTop: 8, paddingHorizontal: 16 } });
