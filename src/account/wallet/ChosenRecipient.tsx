/*
 * Draws the recipient of a transfer with a link that leads back to change the choice. The card is
 * itself a prop, ChargeCard unless the caller hands in another, so a section can keep this layout
 * with its own look. Nothing is stored here: the user comes from the caller, the colours from the
 * theme.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { fullName } from '../../auth/fullName';
import { BackIcon } from '../../components/buttons/BackIcon';
import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { useWhiteBox } from '../../components/whiteBox';
import { strings } from '../../core/localisation/Localization';
import { useMyColors } from '../../core/theme/Theme';
import { PageHeading } from '../PageHeading';
import type { TransferRecipient } from '../records';
import { ChargeCard, type ChargeCardProps } from './ChargeCard';
import { stepStyles } from './stepStyles';

interface ChosenRecipientProps {
  user: TransferRecipient;
  /** Leads back to the choice. */
  onChange: () => void;
  /** In the look of the section. */
  card?: ComponentType<ChargeCardProps>;
}

/** Who gets the money. */
export function ChosenRecipient({ user, onChange, card: Card = ChargeCard }: ChosenRecipientProps) {
  const box = useWhiteBox();
  // Colours both the link and the bar beside the card, so the two match.
  const { textColorInWhiteBG: color } = useMyColors();

  return (
    <>
      <View style={styles.row}>
        <PageHeading style={styles.grow}>{strings('It will be converted to:')}</PageHeading>
        <Touchable small onPress={onChange} style={styles.row}>
          <Text style={[stepStyles.strong, { color }]}>{strings('changing')}</Text>
          <BackIcon />
        </Touchable>
      </View>
      <View style={[box, styles.party]}>
        <View style={[styles.bar, { backgroundColor: color }]} />
        <Card
          noSelection
          name={fullName(user)}
          phone={user.mobile}
          imageUri={user.image}
          style={styles.grow}
        />
      </View>
    </>
  );
}

/**
 * The bar has no height of its own: alignSelf stretch makes it as tall as the card next to it. The
 * card, with grow, takes the width that is left after the bar's 4, the gap of 12 and the padding.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  grow: { flex: 1 },
  party: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  bar: { alignSelf: 'stretch', width: 4, borderRadius: 2 },
});
