/*
 * Joins the phone field and the emirate chooser of a gift's recipient. The values and handlers of
 * both come ready in recipient, so nothing is stored here. Needed wraps both under the names
 * "phone" and "emirate", while the question above the chips stays outside.
 */
import { StyleSheet } from 'react-native';

import { Needed } from '../../components/fields/Needed';
import { ShadowPhoneInput } from '../../components/fields/ShadowPhoneInput';
import { Text } from '../../components/Text';
import { strings } from '../../core/localisation/Localization';
import { myfonts } from '../../core/theme/myfonts';
import { myColors } from '../../core/theme/Theme';
import { GiftAddressEmirate } from './GiftAddressEmirate';
import type { Recipient } from './useRecipient';

/** How the recipient of a gift is reached, and in which emirate. */
export const RecipientContact = ({ recipient }: { recipient: Recipient }) => (
  <>
    <Needed name="phone">
      <ShadowPhoneInput
        {...recipient.phoneField}
        icon="AddressPhoneIcon"
        placeholder={strings('Recipients contact number')}
      />
    </Needed>
    <Text role="heading" style={styles.question}>
      {strings('Please select the Emirate')}
    </Text>
    <Needed name="emirate">
      <GiftAddressEmirate {...recipient.place} />
    </Needed>
  </>
);

const styles = StyleSheet.create({
  question: { fontFamily: myfonts.Medium, fontSize: 16, color: myColors.textDarkNew },
});
