/*
 * Keeps what is asked about the recipient of a gift and hands it out as props for the fields. The
 * name lives in the stored gift card, while phone, calling code and place are state of this hook
 * and go with its component. Each render derives the trimmed name, the local number and the
 * missing rows from them. The address function sends those same values on without looking at the
 * missing rows, so a caller has to check these first.
 */
import { useState } from 'react';

import { useFieldOrder } from '../../components/fields/useFieldOrder';
import { useCountry } from '../../core/AppSettings';
import { countryRules } from '../../core/countries';
import { strings } from '../../core/localisation/Localization';
import { localNumber } from '../../core/localNumber';
import { useAppSelector } from '../../core/store/appStore';
import { currentGiftCard, writeGiftCard } from './currentGiftCard';
import { useGiftAddress } from './useGiftAddress';

/** Who gets a gift, and where they can be reached. */
export function useRecipient() {
  const country = useCountry();
  const inOrder = useFieldOrder('name', 'phone');
  const { addressRecipientName = '' } = useAppSelector(currentGiftCard);
  const [phone, setPhone] = useState('');
  // The default holds only while nothing is chosen, so until then the code follows the country of
  // the app.
  const [callingCode = countryRules(country.id).callingCode, setCallingCode] = useState<string>();
  const [[emirateId, branchId], setPlace] = useState<[emirate?: number, branch?: number]>([]);
  const addressOf = useGiftAddress();

  // The field keeps showing the untrimmed text, or a space typed between two names would vanish at
  // once. A name of spaces alone becomes empty and counts as missing.
  const name = addressRecipientName.trim();
  const mobile = localNumber(phone, callingCode);
  const text = strings('Please fill the missing fields');

  return {
    name,
    nameField: {
      ...inOrder('name'),
      placeholder: strings('Recipients name'),
      value: addressRecipientName,
      onChangeText: (typed: string) => writeGiftCard({ addressRecipientName: typed }),
    },
    phoneField: {
      ...inOrder('phone'),
      keyboardType: 'phone-pad',
      returnKeyType: 'done',
      value: phone,
      onChangeText: setPhone,
      callingCode,
      // An empty list sets undefined, which brings back the code of the country.
      onChangeCallingCode: ([code]: string[]) => setCallingCode(code),
    },
    place: {
      selectedEmirate: emirateId,
      selectedBranch: branchId,
      // The pair is replaced as a whole: choosing emirate 3 without a branch stores [3], so a
      // branch of the emirate before it can't linger.
      onSelect: (...place: [emirateId: number, branchId?: number]) => setPlace(place),
    },
    /** What `useMissing` has to know, each in its row. */
    missing: [
      !name && { row: 'name', text },
      !mobile && { row: 'phone', text },
      !emirateId && { row: 'emirate', text },
    ],
    /** Saves where they live, or tells why it can't. */
    address: (isAnonymous = false) =>
      addressOf(
        {
          receiver_name: name,
          country_code: callingCode,
          mobile,
          emirate_id: emirateId,
          show_sender_name: isAnonymous ? 0 : 1,
        },
        branchId,
      ),
  } as const;
}

export type Recipient = ReturnType<typeof useRecipient>;
