import {
  View,
  type DimensionValue,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { IconOrPicture } from '../IconOrPicture';
import { Button } from './Button';

export interface AddButtonProps {
  title?: string;
  onPress?: () => void;
  iconSvgName?: string;
  /** The address of a picture, for want of an icon. */
  imageUri?: string;
  width?: DimensionValue;
  /** Of the box around the button. */
  style?: StyleProp<ViewStyle>;
}

interface Looks {
  box: StyleProp<ViewStyle>;
  titleStyle: TextStyle;
  iconStyle: ViewStyle;
  iconColor?: string;
  pictureSize: number;
}

/** An outlined button that starts adding something, such as an address or a card. */
export const AddButton = ({
  title,
  onPress,
  iconSvgName,
  imageUri,
  style,
  box,
  titleStyle,
  iconStyle,
  iconColor,
  pictureSize,
}: Omit<AddButtonProps, 'width'> & Looks) => (
  <View style={style}>
    <Button
      title={title}
      onPress={onPress}
      icon={
        <IconOrPicture
          iconSvgName={iconSvgName}
          imageUri={imageUri}
          color={iconColor}
          size={pictureSize}
          style={iconStyle}
        />
      }
      style={box}
      titleStyle={titleStyle}
    />
  </View>
);
