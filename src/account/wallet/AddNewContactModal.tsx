/*
 * Collects a name and a mobile number in a panel and gives them to the parent. The button and the
 * done key of the second field both end in add. The parent controls isVisible, so it also has to
 * close the panel once the party is accepted.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { MainButton } from '../../components/buttons/MainButton';
import { CustomInputDarvo } from '../../components/fields/CustomInputDarvo';
import { useFieldOrder } from '../../components/fields/useFieldOrder';
import { BottomPanel } from '../../components/modals/BottomPanel';
import { strings } from '../../core/localisation/Localization';
import { useMyColors } from '../../core/theme/Theme';

interface AddNewContactModalProps {
  isVisible: boolean;
  onClose?: () => void;
  /** Gets both as they were typed. */
  onPressAdd: (name: string, mobile: string) => void;
}

/** Asks for somebody new who is to get money. What was typed stays when it is closed. */
export function AddNewContactModal({ isVisible, onClose, onPressAdd }: AddNewContactModalProps) {
  // Both texts live here and not in the panel, and adding doesn't clear them. They last as long as
  // the parent keeps this component mounted.
  const [name, setName] = useState('');
  const [mobile, setMobile] = useState('');
  const { textColorInWhiteBG: svgColor } = useMyColors();
  // Its props are spread first in each field, so the returnKeyType and onSubmitEditing written
  // after them win on the mobile field.
  const inOrder = useFieldOrder('name', 'mobile');
  // Checks nothing: untouched fields arrive as '' and '', and whoever passes onPressAdd decides
  // what is acceptable.
  const add = () => onPressAdd(name, mobile);

  // With taps set to "handled", the button reacts to the first tap while the keyboard is open,
  // instead of that tap merely closing the keyboard.
  return (
    <BottomPanel isVisible={isVisible} title={strings('Add a new party')} onClose={onClose}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <CustomInputDarvo
          {...inOrder('name')}
          iconSvgName="User"
          svgColor={svgColor}
          placeholder={strings('user name')}
          value={name}
          onChangeText={setName}
        />
        <CustomInputDarvo
          {...inOrder('mobile')}
          iconSvgName="Phone"
          svgColor={svgColor}
          placeholder={strings('Mobile number')}
          value={mobile}
          onChangeText={setMobile}
          keyboardType="phone-pad"
          returnKeyType="done"
          onSubmitEditing={add}
        />
        <MainButton title={strings('addition')} onPress={add} />
      </ScrollView>
    </BottomPanel>
  );
}

const styles = StyleSheet.create({ form: { gap: 8, padding: 16 } });
