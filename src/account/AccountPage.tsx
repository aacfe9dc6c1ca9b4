import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { FormScroll } from '../components/fields/FormScroll';
import { defultStyles } from '../core/theme/Theme';

interface AccountPageProps {
  /** Spans the page above its content. */
  top?: ReactNode;
  /** Of the ground, which is grey without it. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What the pages of the account stand on. Its fields stay clear of the keyboard. */
export const AccountPage = ({
  top,
  style = defultStyles.containerNew,
  children,
}: AccountPageProps) => (
  <FormScroll style={style} contentContainerStyle={styles.page}>
    {top}
    <View style={styles.content}>{children}</View>
  </FormScroll>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  content: { flexGrow: 1, gap: 16, padding: 16, paddingBottom: 24 },
});
