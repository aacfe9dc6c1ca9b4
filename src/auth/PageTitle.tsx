/*
 * Shows a heading, a line below it, or both; an empty or absent text leaves its part out
 * altogether.
 */
import { StyleSheet } from 'react-native';

import { Subtext } from '../components/headers/HeaderTexts';
import { Text } from '../components/Text';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';

/** What a page of the sign-in is for, with a line that tells more. */
export const PageTitle = ({ text, line }: { text?: string; line?: string }) => (
  <>
    {!!text && (
      <Text role="heading" style={[styles.title, !line && styles.alone]}>
        {text}
      </Text>
    )}
    {!!line && <Subtext text={line} mh={24} style={styles.line} />}
  </>
);

/**
 * The space below comes from the last part shown: the line brings 16, and a heading without a line
 * gets 8 from `alone`.
 */
const styles = StyleSheet.create({
  title: {
    marginTop: 8,
    fontFamily: myfonts.Medium,
    fontSize: 22,
    lineHeight: 33,
    textAlign: 'center',
    color: myColors.primary,
  },
  alone: { marginBottom: 8 },
  line: { marginBottom: 16 },
});
