import { CustomInput } from '../../components/fields/CustomInput';
import { strings } from '../../core/localisation/Localization';

interface AmountFieldProps {
  value: string;
  onChangeText: (text: string) => void;
  onSubmitEditing: () => void;
}

export const AmountField = (field: AmountFieldProps) => (
  <CustomInput
    {...field}
    placeholder={strings('Enter the amount')}
    keyboardType="decimal-pad"
    returnKeyType="done"
  />
);
