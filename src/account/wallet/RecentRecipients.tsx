/*
 * Asks who gets the money and lists the contacts who got some before. The choice lives with the
 * caller: a press goes up through choose and comes back as chosen, which marks the card. The list
 * arrives as a whole answer, not as bare data, so that Loaded can deal with the time before there
 * is any.
 */
import { StyleSheet, View } from 'react-native';

import { Loaded } from '../../components/lists/Loaded';
import { Text } from '../../components/Text';
import { useWhiteBox } from '../../components/whiteBox';
import { strings } from '../../core/localisation/Localization';
import type { Answer } from '../../core/requests/useAnswer';
import { useMyColors } from '../../core/theme/Theme';
import { PageHeading } from '../PageHeading';
import type { TransferContact } from '../records';
import { ChargeCard } from './ChargeCard';
import { stepStyles } from './stepStyles';

interface RecentRecipientsProps {
  contacts: Answer<TransferContact[]>;
  /**
   * Compared by id and not by object, so the mark survives when the list is loaded anew.
   */
  chosen?: TransferContact;
  choose: (contact: TransferContact) => void;
}

/** Asks who gets the money, and offers those who got some before. */
export function RecentRecipients({ contacts, chosen, choose }: RecentRecipientsProps) {
  const box = useWhiteBox();
  const { textColorInWhiteBG: borderColor } = useMyColors();

  // An empty list hides the box with its heading. Without data the length is undefined, which
  // differs from 0, so the box stays and Loaded decides what stands in it.
  return (
    <>
      <View style={styles.question}>
        <PageHeading>{strings('Choose who you want to transfer to')}</PageHeading>
        <Text style={stepStyles.text}>{strings('Transfer to:')}</Text>
      </View>
      {contacts.data?.length !== 0 && (
        <View style={[box, styles.box, { borderColor }]}>
          <Text role="heading" style={stepStyles.text}>
            {strings('The last people transferred')}
          </Text>
          <Loaded answer={contacts}>
            {(all) =>
              all.map((contact) => (
                <ChargeCard
                  key={contact.id}
                  name={contact.user_name}
                  phone={contact.user_mobile}
                  checkedItem={contact.id === chosen?.id}
                  onPress={() => choose(contact)}
                  style={contact === all.at(-1) && styles.last}
                />
              ))
            }
          </Loaded>
        </View>
      )}
    </>
  );
}

/**
 * The style "last" takes the bottom border off the final card, found by comparing with all.at(-1).
 * With a single contact, that is the first card too.
 */
const styles = StyleSheet.create({
  question: { gap: 8 },
  box: { gap: 8, padding: 16, paddingBottom: 8 },
  last: { borderBottomWidth: 0 },
});
