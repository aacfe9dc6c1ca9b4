/*
 * Shows a seller's portrait and name, with the day of posting below if there is a valid one.
 */
import dayjs from 'dayjs';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Portrait } from '../components/Portrait';
import { Text } from '../components/Text';
import { joinParts } from '../core/localisation/joinParts';
import { strings } from '../core/localisation/Localization';
import { textStyles } from '../core/theme/textStyles';

interface SellerCardProps {
  name: string;
  image?: string;
  /** When the ad was posted. */
  date?: string;
  style?: StyleProp<ViewStyle>;
}

/** Who sells something, and since when. */
export function SellerCard({ name, image, date, style }: SellerCardProps) {
  // dayjs takes undefined for the present moment but null for an invalid date. Without the
  // fallback to null, an ad that has no date would claim to be published today; with it, the line
  // is left out.
  const day = dayjs(date ?? null);
  return (
    <View style={[styles.row, style]}>
      <Portrait uri={image} size={44} />
      <View style={styles.texts}>
        <Text style={textStyles.title}>{name}</Text>
        {day.isValid() && (
          <Text style={textStyles.smallRemark}>
            {joinParts([strings('Published at'), day.format('DD/MM/YYYY')], ' ')}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 4 },
});
