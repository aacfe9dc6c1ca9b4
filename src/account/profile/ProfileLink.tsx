/*
 * Draws the customer's picture, name and phone as one touchable row that calls onPress. It holds
 * no state and leaves the destination to the caller.
 */
import { StyleSheet, View } from 'react-native';

import { fullName } from '../../auth/fullName';
import type { UserRecord } from '../../auth/records';
import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { joinParts } from '../../core/localisation/joinParts';
import { strings } from '../../core/localisation/Localization';
import { myfonts } from '../../core/theme/myfonts';
import { myColors } from '../../core/theme/Theme';
import { ProfilePicture } from './ProfilePicture';

interface ProfileLinkProps {
  customer: UserRecord;
  /**
   * Passed apart from the customer, so the caller decides which number is shown. Undefined or
   * empty leaves the line out: the !! turns '' into false, as React Native does not take a bare
   * string inside a View.
   */
  phone?: string;
  onPress: () => void;
}

/** Who is signed in. It leads to where that is changed. */
export const ProfileLink = ({ customer, phone, onPress }: ProfileLinkProps) => (
  <Touchable label={strings('edite profile')} onPress={onPress} style={styles.customer}>
    <ProfilePicture uri={customer.image} />
    <View style={styles.texts}>
      <Text style={styles.name}>{fullName(customer)}</Text>
      {!!phone && <Text style={styles.phone}>{joinParts([phone])}</Text>}
    </View>
  </Touchable>
);

/**
 * The texts take the width that the picture and the gap leave.
 */
const styles = StyleSheet.create({
  customer: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1, gap: 4 },
  name: { fontFamily: myfonts.SemiBold, fontSize: 18, color: myColors.black3 },
  phone: { fontFamily: myfonts.Regular, fontSize: 14, color: myColors.graynew },
});
