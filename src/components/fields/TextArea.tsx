/*
 * Puts a text of several lines into a white box, and leaves keeping the text to the caller.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { myfonts } from '../../core/theme/myfonts';
import { useWhiteBox } from '../whiteBox';
import { FieldBox } from './FieldBox';
import { FieldInput } from './FieldInput';

/** A field for several lines. */
export function TextArea(
  field: Pick<
    ComponentProps<typeof FieldInput>,
    'value' | 'onChangeText' | 'label' | 'placeholder'
  >,
) {
  // `styles.box` comes after the white box, so its least height and side padding win where both
  // set them.
  return (
    <FieldBox style={[useWhiteBox(), styles.box]}>
      <FieldInput {...field} area style={styles.text} />
    </FieldBox>
  );
}

const styles = StyleSheet.create({
  box: { minHeight: 120, paddingHorizontal: 16 },
  text: { fontFamily: myfonts.Medium, fontSize: 14 },
});
