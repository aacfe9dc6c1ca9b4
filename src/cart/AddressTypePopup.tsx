/*
 * Draws a dialog with two choices and hands the chosen type to onSelect. It keeps no state: its
 * owner shows and hides it through isVisible.
 */
import { StyleSheet } from 'react-native';

import { ChoiceDialog } from '../components/modals/ChoiceDialog';
import { PngImages } from '../components/PngImages';
import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import { DeliveryAddressType } from '../core/store/DeliveryAddressType';
import { myfonts } from '../core/theme/myfonts';
import { textStyles } from '../core/theme/textStyles';

interface AddressTypePopupProps {
  isVisible: boolean;
  onSelect: (type: DeliveryAddressType) => void;
  onHide: () => void;
}

/** Asks whether a sacrifice is delivered or picked up. */
export const AddressTypePopup = ({ isVisible, onSelect, onHide }: AddressTypePopupProps) => (
  <ChoiceDialog
    isVisible={isVisible}
    label={strings('Delivery Method')}
    picture={PngImages.LogoNew}
    pictureSize={56}
    choices={[
      {
        title: strings('Delivery Points'),
        // The choice titled Delivery Points is the pickup; the customer's own address is the other
        // one.
        onPress: () => onSelect(DeliveryAddressType.PickupPoint),
      },
      { title: strings('Address'), onPress: () => onSelect(DeliveryAddressType.UserAddress) },
    ]}
    onClose={onHide}
  >
    <Text style={styles.text}>
      {strings('Select')} <Text style={styles.strong}>{strings('Delivery Method')}</Text>{' '}
      {strings('to your order')}
    </Text>
  </ChoiceDialog>
);

/**
 * strong sets off the middle part of the sentence, which is why the sentence is put together from
 * three translated strings.
 */
const styles = StyleSheet.create({
  text: { ...textStyles.row, lineHeight: 24 },
  strong: { fontFamily: myfonts.SemiBold },
});
