/*
 * Sends a message to the shop and offers links to its other channels. The two halves are
 * independent: the links appear once `getContactUs` has given data, and the form works without
 * them. `send` wants a reason and a text, adds what is known of the customer, and closes the page
 * only after a success.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCustomer } from '../../auth/customer';
import { fullName } from '../../auth/fullName';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { PrimaryDepartmanetCard } from '../../components/choices/PrimaryDepartmanetCard';
import { TextArea } from '../../components/fields/TextArea';
import { PictureButton } from '../../components/PictureButton';
import { strings, type TextKey } from '../../core/localisation/Localization';
import { showError, showSuccess, tellFailure } from '../../core/messages';
import { useAnswer } from '../../core/requests/useAnswer';
import { useBusy } from '../../core/requests/useBusy';
import { useClosePage } from '../../core/routing/useClosePage';
import { useOnReturn } from '../../core/routing/useOnReturn';
import { useTitle } from '../../core/routing/useTitle';
import { openLink } from '../../platform/openLink';
import type { PickedPicture } from '../../platform/pictures';
import { AccountPage } from '../AccountPage';
import { PictureField } from '../PictureField';
import { contactLinks } from './contactLinks';
import { addToContactUs, getContactUs } from './supportRequests';

/**
 * Translation keys, shown in this order. The key marks the chosen card, and it is translated for
 * display and again for sending, so the shop gets the reason in the customer's language.
 */
const reasons: TextKey[] = ['Inquiry', 'Complain', 'Other'];

/** A message to the shop, and where else it can be reached. */
export function Support() {
  const close = useClosePage();
  const customer = useCustomer();
  const contact = useAnswer(getContactUs);
  useOnReturn(() => {
    // Only a failed request is repeated; links that have loaded aren't fetched again. The page
    // shows no error for them, so coming back to it is what gives them another chance.
    if (contact.failure) contact.reload();
  });
  // Undefined until a card is pressed, which is how `send` knows that nothing was chosen. Another
  // card replaces the choice, but none takes it back.
  const [reason, setReason] = useState<TextKey>();
  const [message, setMessage] = useState('');
  // Optional, unlike the reason and the text: `send` doesn't check it and passes `undefined` when
  // no picture was chosen.
  const [picture, setPicture] = useState<PickedPicture>();
  useTitle(strings('technical support'));

  const [send, busy] = useBusy(async () => {
    if (!reason) return showError(strings('Please select message type'));
    if (!message) return showError(strings('Please enter your message'));
    // A guest is sent with an empty name, mobile and e-mail; a customer without a mobile or an
    // e-mail has that one sent empty.
    const sent = await addToContactUs(
      {
        name: customer ? fullName(customer) : '',
        mobile: customer?.mobile ?? '',
        email: customer?.email ?? '',
        msg: message,
        reason: strings(reason),
        picture,
      },
      undefined,
      tellFailure(undefined, 'support-doubt'),
    );
    // After a failure the page stays open with everything still filled in, ready to be sent again.
    if (!sent) return;
    showSuccess(strings('Your message has been sent successfully!'));
    close();
  });

  return (
    <AccountPage>
      <View style={styles.reasons}>
        {reasons.map((key) => (
          <PrimaryDepartmanetCard
            key={key}
            title={strings(key)}
            checked={key === reason}
            onPress={() => setReason(key)}
            style={styles.reason}
          />
        ))}
      </View>
      <TextArea value={message} onChangeText={setMessage} placeholder={strings('more details')} />
      <PictureField title={strings('attach a picture')} picture={picture} onChoose={setPicture} />
      <PrimaryButton title={strings('send')} onPress={send} loading={busy} />
      {contact.data && (
        <View style={styles.links}>
          {contactLinks(contact.data).map((link) => (
            <PictureButton
              key={link.name}
              label={link.name}
              source={link.picture}
              onPress={() => openLink(link.address)}
              imageStyle={styles.link}
            />
          ))}
        </View>
      )}
    </AccountPage>
  );
}

/**
 * `flex: 1` shares the row equally among the three reasons, whatever the length of their words.
 */
const styles = StyleSheet.create({
  reasons: { flexDirection: 'row', gap: 8 },
  reason: { flex: 1, width: 'auto' },
  links: { flexDirection: 'row', justifyContent: 'center', gap: 16 },
  link: { width: 40, height: 40 },
});
