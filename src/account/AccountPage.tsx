import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { FormScroll } from '../components/fields/FormScroll';
import { useIsMarket } from '../core/AppType';
import { darvoMyColors, defultStyles } from '../core/theme/Theme';

interface AccountPageProps {
  /** Spans the page above its content. */
  top?: ReactNode;
  /** Of the ground, which is grey without it. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What the pages of the account stand on. Its fields stay clear of the keyboard. */
export function AccountPage({ top, style, children }: AccountPageProps) {
  const ground = useIsMarket() ? styles.market : defultStyles.containerNew;
  return (
    <FormScroll style={style ?? ground} contentContainerStyle={styles.page}>
      {top}
      <View style={styles.content}>{children}</View>
    </FormScroll>
  );
}

const styles = StyleSheet.create({
  market: { flex: 1, backgroundColor: darvoMyColors.grayBG },
  page: { flexGrow: 1 },
  content: { flexGrow: 1, gap: 16, padding: 16, paddingBottom: 24 },
});
