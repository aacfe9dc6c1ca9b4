import { StyleSheet } from 'react-native';

import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';

interface TextLinkProps {
  /** Stands before the part that stands out. */
  text?: string;
  link: string;
  onPress: () => void;
}

/** A line that leads to another page of the sign-in. */
export const TextLink = ({ text, link, onPress }: TextLinkProps) => (
  <Touchable small onPress={onPress} style={styles.box}>
    <Text style={styles.text}>
      {!!text && `${text} `}
      <Text style={styles.link}>{link}</Text>
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  box: { alignSelf: 'center', paddingVertical: 4 },
  text: {
    fontFamily: myfonts.Regular,
    fontSize: 14,
    lineHeight: 24,
    textAlign: 'center',
    color: '#737373',
  },
  link: { color: myColors.primary },
});
