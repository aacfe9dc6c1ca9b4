import { StyleSheet, View } from 'react-native';

import { isRTL, strings } from '../../core/localisation/Localization';
import { myfonts } from '../../core/theme/myfonts';
import { textStyles } from '../../core/theme/textStyles';
import { HeaderSVG } from '../icons/HeaderSVG';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

interface BackTitleProps {
  title?: string;
  color?: string;
  /** Absent where no way leads back. */
  onPress?: () => void;
}

/** The title leads back too, but is read out as a title. */
export const BackTitle = ({ title, color, onPress }: BackTitleProps) => (
  <View style={onPress ? styles.start : styles.alone}>
    {onPress && (
      <Touchable label={strings('Back')} onPress={onPress} style={styles.back}>
        <HeaderSVG
          source={isRTL ? 'ArrowRight' : 'ArrowLeft'}
          color={color}
          width={25}
          height={25}
        />
      </Touchable>
    )}
    {!!title && (
      <Text role="heading" numberOfLines={1} onPress={onPress} style={[styles.title, { color }]}>
        {title}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  start: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', paddingStart: 4 },
  // Where the content of the pages starts.
  alone: { flexShrink: 1, paddingStart: 8 },
  back: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  title: {
    ...textStyles.heading,
    flexShrink: 1,
    paddingHorizontal: 8,
    fontFamily: myfonts.Regular,
  },
});
