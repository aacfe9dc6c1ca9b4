/*
 * Asks for the amount to add to the wallet. useRecharge gives the field and the button the same
 * action, so submitting from the keyboard does what a press does.
 */
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { strings } from '../../core/localisation/Localization';
import { PageHeading } from '../PageHeading';
import { AmountField } from './AmountField';
import { StepPage } from './StepPage';
import { useRecharge } from './useRecharge';

/** How much to add to the wallet. */
export function TransationScreen() {
  const { field, button } = useRecharge();

  return (
    <StepPage>
      <PageHeading>{strings('Enter the recharge amount')}</PageHeading>
      <AmountField {...field} />
      <PrimaryButton {...button} />
    </StepPage>
  );
}
