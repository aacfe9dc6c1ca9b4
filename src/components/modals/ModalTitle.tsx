/*
 * Puts a heading and a close picture at opposite ends of a row; what closing means is left to
 * `onPress`.
 */
import { StyleSheet, View, type ImageStyle, type StyleProp, type TextStyle } from 'react-native';

import { strings } from '../../core/localisation/Localization';
import { FormStyles } from '../FormStyles';
import { PictureButton } from '../PictureButton';
import { PngImages } from '../PngImages';
import { Text } from '../Text';

interface ModalTitleProps {
  /**
   * Without it an empty heading is still drawn, which keeps the close picture at the far end.
   */
  title?: string;
  /** What the close picture does. */
  onPress?: () => void;
  /**
   * Comes last in the style list, so it wins over the shared form styles.
   */
  textStyle?: StyleProp<TextStyle>;
  imgStyle?: StyleProp<ImageStyle>;
}

/** The row at the top of a modal. */
export const ModalTitle = ({ title = '', onPress, textStyle, imgStyle }: ModalTitleProps) => (
  <View style={styles.row}>
    <Text role="heading" style={[FormStyles.title, styles.title, textStyle]}>
      {title}
    </Text>
    <PictureButton
      source={PngImages.Close}
      label={strings('Close')}
      onPress={onPress}
      imageStyle={[FormStyles.imgClose, imgStyle]}
    />
  </View>
);

/**
 * `flexShrink` makes a long title wrap instead of pushing the close picture out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1 },
});
