/*
 * Shows one fixed package and opens PackageModal with four sample ones, without asking the server
 * for anything. Both the link for changing and the button open the same panel, and both ways out
 * of the panel just close it.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { BackIcon } from '../../components/buttons/BackIcon';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { strings } from '../../core/localisation/Localization';
import { useTitle } from '../../core/routing/useTitle';
import { myfonts } from '../../core/theme/myfonts';
import { myColors } from '../../core/theme/Theme';
import { AccountPage } from '../AccountPage';
import { PageHeading } from '../PageHeading';
import { PackageCard } from './PackageCard';
import { PackageModal } from './PackageModal';

/**
 * Feeds the card on the page as well as the samples, so the two show the same name and price.
 */
const golden = { name: 'باقة ذهبية', price: 100 };
/**
 * Has the shape of an answer that has already arrived, so PackageModal needs no request. The ids 1
 * to 4 are the one difference between the packages; with equal ids, a tap on one card would mark
 * them all.
 */
const samples = {
  data: [1, 2, 3, 4].map((id) => ({ id, ...golden })),
  loading: false,
  // There is no request to repeat.
  reload: () => {},
};

/** A draft of a page with sample packages, which sells nothing yet. */
export function SubscribePackage() {
  const [isChoosing, setIsChoosing] = useState(false);
  const open = () => setIsChoosing(true);
  // Also serves as onPressSubscribe and ignores the package it is given, so the card on the page
  // stays as it was.
  const close = () => setIsChoosing(false);
  useTitle(strings('Subscribe to the package'));

  return (
    <AccountPage>
      <PageHeading>{strings('The chosen package')}</PageHeading>
      <Touchable small onPress={open} style={styles.change}>
        <Text style={styles.changeText}>{strings('changing')}</Text>
        <BackIcon color={myColors.primary} />
      </Touchable>
      <PackageCard selected packageName={golden.name} price={golden.price} style={styles.card} />
      <PrimaryButton title={strings('Subscribe now')} onPress={open} />
      <PackageModal
        isVisible={isChoosing}
        packages={samples}
        onClose={close}
        onPressSubscribe={close}
      />
    </AccountPage>
  );
}

const styles = StyleSheet.create({
  change: { alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'center', gap: 4 },
  changeText: { fontFamily: myfonts.Regular, fontSize: 14, color: myColors.primary },
  card: { alignSelf: 'flex-start', minWidth: 110, marginBottom: 48 },
});
