import { useState, type ComponentType } from 'react';

import type { AddButtonProps } from '../../components/buttons/AddButton';
import { Text } from '../../components/Text';
import { strings } from '../../core/localisation/Localization';
import { AddNewContactModal } from './AddNewContactModal';
import { stepStyles } from './stepStyles';

interface NewRecipientProps {
  /** Gets the name and the phone number as they were typed. */
  onAdd: (name: string, mobile: string) => void;
  /** In the look of the section. */
  button: ComponentType<AddButtonProps>;
}

/** The way to somebody who has got no money before. */
export function NewRecipient({ onAdd, button: AddButton }: NewRecipientProps) {
  const [isAdding, setIsAdding] = useState(false);

  return (
    <>
      <Text style={stepStyles.text}>{strings('Want to send to a new destination?')}</Text>
      <AddButton
        title={strings('Add a new party')}
        iconSvgName="Plus"
        width="100%"
        onPress={() => setIsAdding(true)}
      />
      <AddNewContactModal
        isVisible={isAdding}
        onClose={() => setIsAdding(false)}
        onPressAdd={(name, mobile) => {
          setIsAdding(false);
          onAdd(name, mobile);
        }}
      />
    </>
  );
}
