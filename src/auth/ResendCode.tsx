import { StyleSheet } from 'react-native';

import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { strings } from '../core/localisation/Localization';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';
import type { CodeEntry } from './useCodeEntry';

interface ResendCodeProps {
  entry: CodeEntry;
  title?: string;
  /** Stands before the seconds that are left. */
  waiting?: string;
}

/** Counts down until the code may be sent again. */
export const ResendCode = ({
  entry: { secondsLeft, sendAgain },
  title = strings('Resend the code'),
  waiting = strings('Resend the code after'),
}: ResendCodeProps) =>
  secondsLeft > 0 ? (
    <Text style={[styles.text, styles.waiting]}>
      {waiting} {secondsLeft} {strings('second')}
    </Text>
  ) : (
    <Touchable small onPress={sendAgain} style={styles.button}>
      <Text style={styles.text}>{title}</Text>
    </Touchable>
  );

const styles = StyleSheet.create({
  text: {
    fontFamily: myfonts.Regular,
    fontSize: 14,
    lineHeight: 24,
    textAlign: 'center',
    color: myColors.primary,
  },
  waiting: { color: '#737373' },
  button: { alignSelf: 'center' },
});
