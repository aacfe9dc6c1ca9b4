import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChooseLocation } from '../../components/buttons/ChooseLocation';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { Loaded } from '../../components/lists/Loaded';
import { Text } from '../../components/Text';
import { whiteBox } from '../../components/whiteBox';
import { strings } from '../../core/localisation/Localization';
import type { ScreenProps } from '../../core/routes';
import { myColors } from '../../core/theme/Theme';
import { PageHeading } from '../PageHeading';
import { AddNewContactModal } from './AddNewContactModal';
import { ChargeCard } from './ChargeCard';
import { StepPage } from './StepPage';
import { stepStyles } from './stepStyles';
import { useTransferContact } from './useTransferContact';

/** Who gets money out of the wallet. */
export function ChargeFromWallet({ navigation }: ScreenProps<'ChargeFromWallet'>) {
  const transfer = useTransferContact((user) =>
    navigation.navigate('ChargeFromWalletStep2', { user }),
  );
  const { contacts, chosen } = transfer;
  const [isAdding, setIsAdding] = useState(false);

  return (
    <StepPage>
      <View style={styles.question}>
        <PageHeading>{strings('Choose who you want to transfer to')}</PageHeading>
        <Text style={stepStyles.text}>{strings('Transfer to:')}</Text>
      </View>
      {contacts.data?.length !== 0 && (
        <View style={[whiteBox, styles.box]}>
          <Text role="heading" style={stepStyles.text}>
            {strings('The last people transferred')}
          </Text>
          <Loaded answer={contacts}>
            {(all) =>
              all.map((contact) => (
                <ChargeCard
                  key={contact.id}
                  name={contact.user_name}
                  phone={contact.user_mobile}
                  checkedItem={contact.id === chosen?.id}
                  onPress={() => transfer.choose(contact)}
                />
              ))
            }
          </Loaded>
        </View>
      )}
      <Text style={stepStyles.text}>{strings('Want to send to a new destination?')}</Text>
      <ChooseLocation
        title={strings('Add a new party')}
        iconSvgName="Plus"
        onPress={() => setIsAdding(true)}
      />
      <PrimaryButton
        title={strings('Next')}
        onPress={transfer.next}
        loading={transfer.isChecking}
        disabled={!chosen && !transfer.isChecking}
      />
      <AddNewContactModal
        isVisible={isAdding}
        onClose={() => setIsAdding(false)}
        onPressAdd={(name, mobile) => {
          setIsAdding(false);
          transfer.addParty(name, mobile);
        }}
      />
    </StepPage>
  );
}

const styles = StyleSheet.create({
  question: { gap: 8 },
  box: { gap: 8, padding: 16, borderColor: myColors.primary },
});
