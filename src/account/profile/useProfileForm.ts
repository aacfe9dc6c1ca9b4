import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useCustomer } from '../../auth/customer';
import { updateCustomer } from '../../auth/session';
import { usePhoneNumber } from '../../auth/usePhoneNumber';
import { AppSettings, useCountry } from '../../core/AppSettings';
import { tellFailure } from '../../core/messages';
import { ApiClient } from '../../core/requests/ApiClient';
import { useBusy } from '../../core/requests/useBusy';
import { useClosePage } from '../../core/routing/useClosePage';
import { useOnReturn } from '../../core/routing/useOnReturn';
import type { PickedPicture } from '../../platform/pictures';
import { updateProfile } from '../accountRequests';

/** What customers can change about themselves. A new number is confirmed before the page closes. */
export function useProfileForm() {
  const navigation = useNavigation();
  const close = useClosePage();
  const customer = useCustomer();
  const [firstName, setFirstName] = useState(customer?.first_name ?? '');
  const [lastName, setLastName] = useState(customer?.last_name ?? '');
  const [email, setEmail] = useState(customer?.email ?? '');
  const phone = usePhoneNumber(useCountry().id, { known: customer });
  const [picture, setPicture] = useState<PickedPicture>();
  const [isConfirming, setIsConfirming] = useState(false);

  const { mobile, callingCode, letters } = phone;
  // The customer's record may write the same number in another way.
  const [known] = useState({ mobile, callingCode });
  const isNewNumber = mobile !== known.mobile || callingCode !== known.callingCode;
  const isUnconfirmed = isConfirming && !customer?.is_verified;

  useOnReturn(() => {
    if (isConfirming && !isUnconfirmed) close();
  });

  const [save, busy] = useBusy(async () => {
    const number = { mobile, country_code: callingCode, country_symbol: letters };
    const fields = { first_name: firstName, last_name: lastName, email, ...number };
    // The page that asks for the code needs the proof for the number too.
    ApiClient.setOTPToken(mobile);
    if (!(await updateProfile({ ...fields, picture }, undefined, tellFailure()))) return;

    // Some countries have no codes, and some customers no number.
    const mustConfirm = AppSettings.getAllowOTP() && !!mobile && (isNewNumber || isUnconfirmed);
    updateCustomer(mustConfirm ? { ...fields, is_verified: false } : fields);
    if (!mustConfirm) return close();
    setIsConfirming(true);
    // Whoever is elsewhere by now is asked at the next order.
    if (!navigation.isFocused()) return;
    navigation.navigate('VerifyCode', { prevPage: 'EDITE', data: number });
  });

  return {
    firstName: { value: firstName, onChangeText: setFirstName },
    lastName: { value: lastName, onChangeText: setLastName },
    email: { value: email, onChangeText: setEmail },
    phone: phone.field,
    shownPicture: picture?.path ?? customer?.image,
    setPicture,
    save,
    busy,
  };
}
