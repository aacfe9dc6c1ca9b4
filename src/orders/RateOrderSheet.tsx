/*
 * Keeps the stars and the remark in local state and posts both through rateOrder when the button
 * is pressed. useBusy wraps the request and tells the button when to show that it is loading.
 * Success closes the sheet with the stars as its answer; a failure goes to tellFailure, and
 * nothing here closes the sheet then.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { CustomButton } from '../components/buttons/CustomButton';
import { StarChoice } from '../components/choices/StarChoice';
import { CustomInput } from '../components/fields/CustomInput';
import { BottomSheet } from '../components/modals/BottomSheet';
import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import { tellFailure } from '../core/messages';
import { useBusy } from '../core/requests/useBusy';
import { closeSheet, type SheetProps } from '../core/routing/sheets';
import { myfonts } from '../core/theme/myfonts';
import { screenWidth } from '../core/theme/sizing';
import { myColors } from '../core/theme/Theme';
import { rateOrder } from './orderRequests';

/** Rates an order and answers with the stars once the server has them. */
export function RateOrderSheet({ sheetId, payload }: SheetProps<'rate-order-sheet'>) {
  // Sending without touching the stars rates the order with 5.
  const [rating, setRating] = useState(5);
  const [suggestion, setSuggestion] = useState('');
  // A ref, so that the callback of a request that is still running reads the present value and not
  // the one of the render it began in.
  const isHere = useRef(true);
  // With no dependencies the cleanup waits until the sheet is unmounted. The void keeps it from
  // returning the assigned value.
  useEffect(() => () => void (isHere.current = false), []);
  // Stars and remark are fixed when the request begins: a star changed while it runs reaches
  // neither the server nor the answer.
  const [send, sending] = useBusy(() =>
    rateOrder(
      payload.orderId,
      rating,
      suggestion,
      // Another one may be open by then.
      () => isHere.current && closeSheet(sheetId, rating),
      tellFailure(),
    ),
  );

  return (
    <BottomSheet id={sheetId} label={strings('Rate your order')} look="arched" style={styles.sheet}>
      <Text role="heading" style={styles.title}>
        {strings('Rate your order')}
      </Text>
      <Text style={styles.title}>{payload.orderId}</Text>
      <StarChoice label={strings('Rate your order')} rating={rating} onChange={setRating} />
      <CustomInput
        textArea
        inputType="Optional"
        placeholder={strings('Any suggestions')}
        value={suggestion}
        onChangeText={setSuggestion}
        returnKeyType="done"
        style={styles.suggestion}
      />
      <CustomButton
        title={strings('Send Rating')}
        loading={sending}
        fontSize={14}
        onPress={send}
        style={styles.button}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { alignItems: 'center', gap: 16, paddingTop: 40, paddingBottom: 24 },
  title: { fontFamily: myfonts.Medium, fontSize: 18, textAlign: 'center', color: myColors.primary },
  suggestion: { width: screenWidth - 48 },
  button: { minWidth: 146, height: 40, borderRadius: 20 },
});
