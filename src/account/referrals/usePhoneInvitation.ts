import { useRef, useState } from 'react';

import type { TextInputHandle } from '../../components/TextInput';
import { strings } from '../../core/localisation/Localization';
import { alertError, showError, showSuccess } from '../../core/messages';
import { errorText } from '../../core/requests/request';
import { useBusy } from '../../core/requests/useBusy';
import { INVITED, invite } from './invite';

export interface InvitePhoneProps {
  onSent?: () => void;
  /** The server has answered. */
  onClose: () => void;
}

/** Invites a friend by phone number. Without a calling code it is one of the country in force. */
export function usePhoneInvitation({ onSent, onClose }: InvitePhoneProps, callingCode?: string) {
  const [number, setNumber] = useState('');
  const field = useRef<TextInputHandle>(null);

  const [send, busy] = useBusy(async () => {
    if (!number.trim()) return;
    const { failure } = await invite([number], callingCode);
    // The customer may have closed this window meanwhile, or gone on to the contacts.
    const isOpen = !!field.current;
    // The number can be corrected or sent again. Messages of the page would lie behind the window.
    const canRetry = failure?.error || !failure?.body;
    if (failure && canRetry && isOpen) return alertError(errorText(failure));
    if (isOpen) onClose();
    if (failure) return showError(errorText(failure));
    showSuccess(INVITED);
    onSent?.();
  });

  return {
    field: {
      ref: field,
      value: number,
      onChangeText: setNumber,
      onSubmitEditing: send,
      placeholder: strings('phone number'),
      keyboardType: 'phone-pad',
      returnKeyType: 'send',
    },
    button: { title: strings('Send'), onPress: send, loading: busy },
  } as const;
}
