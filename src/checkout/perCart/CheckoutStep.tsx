import type { ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { _getTotalPrice } from '../../cart/cartRules';
import { OrderBar } from '../../cart/OrderBar';
import type { Cart } from '../../cart/records';
import { MainButton } from '../../components/buttons/MainButton';
import { FormScroll } from '../../components/fields/FormScroll';
import { useMissing } from '../../components/fields/useMissing';
import { useGround } from '../../components/useGround';
import { strings } from '../../core/localisation/Localization';
import { showError } from '../../core/messages';
import type { Answer } from '../../core/requests/useAnswer';
import { useBusy } from '../../core/requests/useBusy';
import { useToldFailure } from '../../core/requests/useToldFailure';
import { usePrice } from '../../core/usePrice';

interface CheckoutStepProps {
  /** Without any there is nothing to go on with. */
  carts: readonly Cart[];
  /** What the page has to know first. */
  answer: Answer<unknown>;
  missing: Parameters<typeof useMissing>[0];
  /** The button that goes on once nothing is missing. */
  button: string;
  goOn: () => Promise<void> | void;
  children: ReactNode;
}

/** A page on the way to an order, which ends with what the carts come to. */
export function CheckoutStep({
  carts,
  answer,
  missing,
  button,
  goOn,
  children,
}: CheckoutStepProps) {
  const price = usePrice();
  const total = _getTotalPrice(carts);
  const [marks, showMissing] = useMissing(missing);

  useToldFailure(answer);

  const [next, isBusy] = useBusy(async () => {
    if (answer.loading) return;
    if (answer.failure) return answer.reload();
    const first = showMissing();
    if (first) showError(first.text);
    else {
      // What is changed from now on comes too late.
      Keyboard.dismiss();
      await goOn();
    }
  });

  return (
    <View style={useGround()}>
      <FormScroll marks={marks} contentContainerStyle={styles.page}>
        <View style={[styles.choices, isBusy && styles.isBusy]}>{children}</View>
        {carts.length > 0 && (
          <OrderBar
            title={strings('Total')}
            total={total === undefined ? undefined : price(total)}
            isChanging={false}
          >
            <MainButton title={button} loading={answer.loading || isBusy} onPress={next} />
          </OrderBar>
        )}
      </FormScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  choices: { flexGrow: 1, gap: 16, padding: 16 },
  isBusy: { pointerEvents: 'none' },
});
