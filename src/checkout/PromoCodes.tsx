/*
 * Shows the promo codes applied to a set of carts and the field that takes another. The state and
 * the requests live in the `codes` object that the caller gets from `usePromoCodes`; this
 * component just lays them out. With `single`, the field gives way to the ticket once a code is
 * applied and comes back when it is removed; otherwise both stay on the page.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import type { Cart } from '../cart/records';
import { pages } from '../core/routing/pages';
import type { Navigation } from '../core/routing/routes';
import { ActivatedCopon } from './ActivatedCopon';
import { CoponInput } from './CoponInput';
import type { usePromoCodes } from './usePromoCodes';

interface PromoCodesProps {
  carts: readonly Cart[];
  codes: ReturnType<typeof usePromoCodes>;
  /** Takes one code for all of them. */
  single?: boolean;
}

/** The field of a code, and a ticket for each that is applied. */
export function PromoCodes({ carts, codes, single = carts.length === 1 }: PromoCodesProps) {
  const { navigate } = useNavigation<Navigation>();
  const { applied, text, setText, apply, isApplying, remove } = codes;
  // The keys are cart ids, which `Object.entries` yields as text, so `remove` gets them turned
  // back into numbers.
  const tickets = Object.entries(applied);

  return (
    <View aria-live="polite" style={styles.codes}>
      {(!single || !tickets.length) && (
        <CoponInput
          boxed
          coponValue={text}
          onChangeText={setText}
          loading={isApplying}
          onActivate={apply}
          onBrowse={() => navigate(...pages().coupons({ cartId: carts[0]?.id }))}
          style={styles.field}
        />
      )}
      {tickets.map(([cartId, code]) => (
        <ActivatedCopon key={cartId} coponText={code} onRemove={() => remove(Number(cartId))} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  codes: { alignItems: 'center', gap: 8 },
  field: { width: '100%' },
});
