/*
 * Offers the shares of a sacrifice that can be given away and, once one is picked, the charities
 * that can receive it. Both choices live with the caller: they come in as partial_donate and
 * charity and go back through onChange one key at a time. The charities are the shops in the
 * answer of getSubCategories for the donation department.
 */
import { StyleSheet } from 'react-native';

import { getSubCategories } from '../catalogue/catalogueRequests';
import { idOf } from '../catalogue/departmentKinds';
import { MarketCard } from '../catalogue/MarketCard';
import { ChoiceRows } from '../components/choices/ChoiceRows';
import { CardRow } from '../components/lists/CardRow';
import { Loaded } from '../components/lists/Loaded';
import { NoData } from '../components/lists/NoData';
import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import { useAnswer } from '../core/requests/useAnswer';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';
import { donationShares, type ProductChoices } from './choices';
import { FoldingSection } from './FoldingSection';

interface DonationProps extends Pick<ProductChoices, 'partial_donate' | 'charity'> {
  onChange: (change: Partial<ProductChoices>) => void;
}

/** Gives a part of a sacrifice away, and asks to whom. */
export function Donation({ partial_donate, charity, onChange }: DonationProps) {
  // Asked for from the first render, before a share is picked, as a hook cannot stand behind a
  // condition. The exclamation mark relies on the donation kind having an id.
  const charities = useAnswer(getSubCategories, idOf('donation')!);
  // ChoiceRows gets copies with a translated name; onChoose looks up the entry of donationShares
  // by id, and that one is stored. With no row chosen the lookup finds nothing, partial_donate
  // becomes undefined and the charity section goes away.
  const shares = donationShares.map(({ id, title }) => ({ id, name: strings(title) }));

  return (
    <>
      <FoldingSection title={strings('Donate Carcass')}>
        <ChoiceRows
          isSingle
          data={shares}
          chosen={shares.filter(({ id }) => id === partial_donate?.id)}
          onChoose={([share]) =>
            onChange({ partial_donate: donationShares.find(({ id }) => id === share?.id) })
          }
        />
      </FoldingSection>
      <Text style={styles.warning}>{strings('not_available_first_day')}</Text>
      {partial_donate && (
        <FoldingSection title={strings('Select Charity')}>
          <Loaded answer={charities}>
            {({ shops }) =>
              shops.length ? (
                <CardRow
                  data={shops}
                  renderItem={(shop) => (
                    <MarketCard
                      shop={shop}
                      choosen={shop.id === charity?.id}
                      onPress={() => onChange({ charity: shop })}
                    />
                  )}
                />
              ) : (
                <NoData top />
              )
            }
          </Loaded>
        </FoldingSection>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  warning: {
    marginHorizontal: 16,
    fontFamily: myfonts.Regular,
    fontSize: 12,
    textAlign: 'center',
    color: myColors.red,
  },
});
