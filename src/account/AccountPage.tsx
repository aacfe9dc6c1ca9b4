import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { FormScroll } from '../components/fields/FormScroll';
import { useGround } from '../components/useGround';

interface AccountPageProps {
  /** Spans the page above its content. */
  top?: ReactNode;
  /** Of the ground, which is grey without it. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What the pages of the account stand on. Its fields stay clear of the keyboard. */
export function AccountPage({ top, style, children }: AccountPageProps) {
  const ground = useGround();
  return (
    <FormScroll style={style ?? ground} contentContainerStyle={styles.page}>
      {top}
      <View style={styles.content}>{children}</View>
    </FormScroll>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  content: { flexGrow: 1, gap: 16, padding: 16, paddingBottom: 24 },
});
