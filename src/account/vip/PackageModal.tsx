/*
 * Lists the packages in a panel from below, as a group of radio cards with one button under them.
 * The parent owns the visibility and the request, while the choice is kept here. A tap on a card
 * stores its package, and the button then hands that package to the parent.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { Loaded } from '../../components/lists/Loaded';
import { NoData } from '../../components/lists/NoData';
import { BottomPanel } from '../../components/modals/BottomPanel';
import { strings } from '../../core/localisation/Localization';
import type { Answer } from '../../core/requests/useAnswer';
import type { VipPackage } from '../records';
import { PackageCard } from './PackageCard';

/**
 * Nothing here closes the panel after subscribing, so onPressSubscribe has to set isVisible to
 * false itself, as both callers do.
 */
interface PackageModalProps {
  isVisible: boolean;
  packages: Answer<VipPackage[]>;
  onClose: () => void;
  onPressSubscribe: (chosen: VipPackage) => void;
}

/** Offers memberships. The chosen one stays chosen when it is closed. */
export function PackageModal({
  isVisible,
  packages,
  onClose,
  onPressSubscribe,
}: PackageModalProps) {
  // Undefined until the first tap, which keeps the button disabled. It outlasts closing because
  // the parents leave this component mounted and change isVisible alone. Cards are compared by id
  // and not by object, so the mark also survives a reload that brings new objects.
  const [chosen, setChosen] = useState<VipPackage>();

  return (
    <BottomPanel isVisible={isVisible} title={strings('Select the package')} onClose={onClose}>
      <ScrollView contentContainerStyle={styles.content}>
        <Loaded answer={packages}>
          {(all) =>
            all.length ? (
              <>
                <View
                  role="radiogroup"
                  aria-label={strings('Select the package')}
                  style={styles.grid}
                >
                  {all.map((offer) => (
                    <PackageCard
                      key={offer.id}
                      packageName={offer.name}
                      price={offer.price}
                      selected={offer.id === chosen?.id}
                      onPress={() => setChosen(offer)}
                      style={styles.card}
                    />
                  ))}
                </View>
                <PrimaryButton
                  title={strings('Subscribe now')}
                  disabled={!chosen}
                  onPress={() => chosen && onPressSubscribe(chosen)}
                />
              </>
            ) : (
              <NoData />
            )
          }
        </Loaded>
      </ScrollView>
    </BottomPanel>
  );
}

/**
 * Three cards take 93% of the grid and leave 7% for two gaps of 8. In a grid 300 wide that is 21
 * for the 16 needed; below about 229 the third card would wrap.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, minHeight: 180, gap: 16, padding: 16 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  // Three in a row.
  card: { width: '31%' },
});
