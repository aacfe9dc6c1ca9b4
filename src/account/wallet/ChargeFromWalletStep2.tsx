import { StyleSheet, View } from 'react-native';

import { fullName } from '../../auth/fullName';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { BackIcon } from '../../components/buttons/BackIcon';
import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { whiteBox } from '../../components/whiteBox';
import { strings } from '../../core/localisation/Localization';
import type { ScreenProps } from '../../core/routes';
import { myColors } from '../../core/theme/Theme';
import { usePrice } from '../../core/usePrice';
import { PageHeading } from '../PageHeading';
import { AmountField } from './AmountField';
import { ChargeCard } from './ChargeCard';
import { StepPage } from './StepPage';
import { stepStyles } from './stepStyles';
import { useTransfer } from './useTransfer';

/** How much they get. */
export function ChargeFromWalletStep2({ navigation, route }: ScreenProps<'ChargeFromWalletStep2'>) {
  const { user } = route.params;
  const { balance, amount, setAmount, doubt, send, isSending } = useTransfer(
    user,
    'ChargeComplete',
  );
  const price = usePrice();

  return (
    <StepPage>
      <View style={styles.row}>
        <PageHeading style={styles.grow}>{strings('It will be converted to:')}</PageHeading>
        <Touchable small onPress={navigation.goBack} style={styles.row}>
          <Text style={[stepStyles.text, stepStyles.strong]}>{strings('changing')}</Text>
          <BackIcon color={myColors.primary} />
        </Touchable>
      </View>
      <View style={[whiteBox, styles.party]}>
        <View style={styles.bar} />
        <ChargeCard
          noSelection
          name={fullName(user)}
          phone={user.mobile}
          imageUri={user.image}
          style={styles.grow}
        />
      </View>
      <PageHeading>{strings('Enter the transfer amount')}</PageHeading>
      <Text style={stepStyles.text}>
        {strings('Your current balance')} <Text style={stepStyles.strong}>{price(balance)}</Text>
      </Text>
      <AmountField value={amount} onChangeText={setAmount} onSubmitEditing={send} />
      {doubt && (
        <View role="alert" style={[whiteBox, styles.doubt]}>
          <PageHeading>{strings('Was the amount sent?')}</PageHeading>
          <Text style={stepStyles.text}>
            {strings('We got no answer. Please look at your balance before you send it again.')}
          </Text>
        </View>
      )}
      <PrimaryButton
        title={strings(doubt === 'balance old' ? 'Show my balance' : 'send')}
        onPress={send}
        loading={isSending}
      />
    </StepPage>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  grow: { flex: 1 },
  party: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  bar: { alignSelf: 'stretch', width: 4, borderRadius: 2, backgroundColor: myColors.primary },
  doubt: { gap: 8, padding: 16, borderColor: myColors.red },
});
