/*
 * Draws a back button from a PNG arrow that follows the reading direction, in the same box as
 * BackButton.
 */
import { isRTL, strings } from '../../core/localisation/Localization';
import { PictureButton } from '../PictureButton';
import { PngImages } from '../PngImages';
import { backBox, type BackNavigation } from './backBox';

/**
 * The wrapper around goBack keeps it free of arguments.
 */
export const ImageBackButton = ({ navigation }: { navigation: BackNavigation }) => (
  <PictureButton
    source={isRTL ? PngImages.RightArrow : PngImages.LeftArrow}
    label={strings('Back')}
    onPress={() => navigation.goBack()}
    style={backBox}
    imageStyle={{ width: 16, height: 16 }}
  />
);
