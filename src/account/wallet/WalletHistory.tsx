/*
 * Turns wallet records into rows of WalletCard. The kind of operation is looked up in a map that
 * gives both the card's type and the title to translate.
 */
import { StyleSheet } from 'react-native';

import { strings } from '../../core/localisation/Localization';
import type { WalletTransaction } from '../records';
import { WalletCard } from './WalletCard';

const recharge = { type: 'charge', title: 'Recharge' } as const;
/**
 * Title and type are separate because money received is still titled "Transfer" but is drawn as
 * income.
 */
const kinds = new Map<string | undefined, { type: string; title: 'Transfer' | 'Recharge' }>([
  ['transfer_out', { type: 'Transfer', title: 'Transfer' }],
  ['transfer_in', { type: 'charge', title: 'Transfer' }],
]);

/** The latest operations of the wallet. */
export const WalletHistory = ({ transactions }: { transactions: readonly WalletTransaction[] }) =>
  transactions.map(({ operation, user_mobile, amount }, index) => {
    // An operation that is not in the map, or none at all, is shown as a recharge.
    const { type, title } = kinds.get(operation) ?? recharge;
    return (
      <WalletCard
        key={index}
        type={type}
        typeDescribtion={strings(title)}
        number={user_mobile}
        money={amount}
        style={index === transactions.length - 1 && styles.last}
      />
    );
  });

const styles = StyleSheet.create({ last: { borderBottomWidth: 0 } });
