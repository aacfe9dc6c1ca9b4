import { StyleSheet } from 'react-native';

import { Text } from './Text';

/** Words that only a screen reader says, with the texts around them. */
export const Unseen = ({ children }: { children?: string }) => (
  <Text numberOfLines={1} style={styles.text}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  text: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0 },
});
