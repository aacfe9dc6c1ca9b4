/*
 * Shows the answers of an ad as a grid of icon, name and value. An answer that is a file is
 * pressed instead of read: a PDF opens as a link, and anything else goes to the caller.
 */
import { StyleSheet, View } from 'react-native';

import { Picture } from '../components/Picture';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { joinParts } from '../core/localisation/joinParts';
import { strings } from '../core/localisation/Localization';
import { textStyles } from '../core/theme/textStyles';
import { darvoMyColors } from '../core/theme/Theme';
import { webLink } from '../core/webPages';
import { openLink } from '../platform/openLink';
import type { AdFieldValue } from './records';
import { isPdf } from './isPdf';

interface AdFieldsProps {
  fields: AdFieldValue[];
  /** Shows the picture that was sent for a field. */
  onPressPicture: (image: string) => void;
}

/** What an ad says about the fields of its category. */
export const AdFields = ({ fields, onPressPicture }: AdFieldsProps) => (
  <View style={styles.grid}>
    {fields.map(({ field: { id, type, icon, name, unit }, value = '' }) => {
      // The value of a file is its address, so the tile shows a prompt in its place and keeps the
      // address for the press.
      const isPicture = type === 'file';
      const tile = (
        <>
          <Picture uri={icon} contentFit="contain" style={styles.icon} />
          <View style={styles.texts}>
            <Text style={textStyles.smallRemark}>{name}</Text>
            <Text style={[textStyles.name, isPicture && styles.link]}>
              {isPicture ? strings('Click here') : joinParts([value, unit], ' ')}
            </Text>
          </View>
        </>
      );
      // Both kinds share their content and differ in the wrapper, so that a plain answer isn't
      // offered as something to press.
      return isPicture ? (
        <Touchable
          key={id}
          // The viewer can't show papers.
          onPress={() => (isPdf(value) ? openLink(webLink(value)) : onPressPicture(value))}
          style={styles.tile}
        >
          {tile}
        </Touchable>
      ) : (
        <View key={id} style={styles.tile}>
          {tile}
        </View>
      );
    })}
  </View>
);

/**
 * Two tiles of 50% fill a row exactly. A gap between columns would push the second onto the next
 * line, so the space comes from the padding at the end of each tile.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16 },
  tile: { width: '50%', flexDirection: 'row', alignItems: 'center', gap: 10, paddingEnd: 8 },
  icon: { width: 22, height: 22 },
  texts: { flex: 1, gap: 2 },
  link: { color: darvoMyColors.textColorInWhiteBG },
});
