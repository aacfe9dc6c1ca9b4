/*
 * Explains what points buy and the least number needed, with a drawing below. It returns a
 * fragment, so the spacing between text and drawing is left to the parent.
 */
import { StyleSheet } from 'react-native';

import { SVG } from '../components/icons/SVG';
import { Text } from '../components/Text';
import { joinParts } from '../core/localisation/joinParts';
import { isRTL, strings } from '../core/localisation/Localization';
import { textStyles } from '../core/theme/textStyles';
import { myColors, useMyColors } from '../core/theme/Theme';

/** What points are good for, and how many it takes. */
export function PointsUse({ minimumColor }: { minimumColor?: string }) {
  // Colours the drawing in any case, but the minimum only if no minimumColor is given.
  const { textColorInWhiteBG: color } = useMyColors();
  // The number stands between two translated texts, joined with spaces.
  const minimum = joinParts([strings('Minimum is'), 5000, strings('Point')], ' ');

  return (
    <>
      <Text style={styles.text}>
        {`${strings('Use your points to purchase orders from the app')} = `}
        <Text style={{ color: minimumColor ?? color }}>{minimum}</Text>
      </Text>
      <SVG
        source={isRTL ? 'HowToUsePointsAR' : 'HowToUsePoints'}
        color={color}
        style={styles.drawing}
      />
    </>
  );
}

const styles = StyleSheet.create({
  text: { ...textStyles.paragraph, lineHeight: 22, color: myColors.graynew },
  drawing: { alignSelf: 'center' },
});
