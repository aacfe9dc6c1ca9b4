import { StyleSheet } from 'react-native';

import { FieldBox } from '../components/fields/FieldBox';
import { FieldInput } from '../components/fields/FieldInput';
import { whiteBox } from '../components/whiteBox';
import { strings } from '../core/localisation/Localization';
import { myfonts } from '../core/theme/myfonts';

interface NotesProps {
  value: string;
  onChangeText: (text: string) => void;
}

/** What the customer wants to say about an order. */
export const Notes = ({ value, onChangeText }: NotesProps) => (
  <FieldBox style={[whiteBox, styles.box]}>
    <FieldInput
      area
      value={value}
      onChangeText={onChangeText}
      label={strings('Have feedback?')}
      placeholder={strings('Enter')}
      style={styles.text}
    />
  </FieldBox>
);

const styles = StyleSheet.create({
  box: { minHeight: 120, paddingHorizontal: 16 },
  text: { fontFamily: myfonts.Medium, fontSize: 14 },
});
