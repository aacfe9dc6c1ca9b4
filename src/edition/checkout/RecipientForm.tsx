/*
 * Shows the fields for the name, phone and emirate of the person who gets a gift. It holds no
 * values itself: the recipient passed in brings the props of both inputs and of the emirate
 * choice, and they are spread into the components. In the phone field the icon, colour and
 * placeholder come after the spread, so they win over any that the recipient brings.
 */
import { StyleSheet, View } from 'react-native';

import type { Recipient } from '../../checkout/gift/useRecipient';
import { CustomInputMarket } from '../../components/fields/CustomInputMarket';
import { Needed } from '../../components/fields/Needed';
import { Text } from '../../components/Text';
import { strings } from '../../core/localisation/Localization';
import { textStyles } from '../../core/theme/textStyles';
import { darvoMyColors } from '../../core/theme/Theme';
import { _GiftAddressEmirate } from './_GiftAddressEmirate';

/** Who gets a gift of the market, for a delivery that is arranged with them. */
export const RecipientForm = ({ recipient }: { recipient: Recipient }) => (
  <View style={styles.form}>
    <Needed name="name">
      <CustomInputMarket {...recipient.nameField} inputViewStyle={styles.wide} />
    </Needed>
    <Needed name="phone">
      <CustomInputMarket
        {...recipient.phoneField}
        phoneInput
        iconSvgName="Phone"
        svgColor={darvoMyColors.textColorInWhiteBG}
        placeholder={strings('contact number')}
        inputViewStyle={styles.wide}
      />
    </Needed>
    <Text role="heading" style={textStyles.title}>
      {strings('Please select the Emirate')}
    </Text>
    <Needed name="emirate">
      <_GiftAddressEmirate {...recipient.place} />
    </Needed>
  </View>
);

/**
 * The inputs take the full width of the form, and the gap alone sets the distance between its
 * parts.
 */
const styles = StyleSheet.create({
  form: { gap: 16 },
  wide: { width: '100%' },
});
