import { StyleSheet } from 'react-native';

import { myfonts } from '../../core/theme/myfonts';
import { myColors } from '../../core/theme/Theme';
import { Text } from '../Text';
import { Switch } from './Switch';

interface SwitchRowProps {
  title: string;
  on: boolean;
  /** More stands below it. */
  expanded?: boolean;
  onPress: () => void;
}

/** A title with a switch, which a tap anywhere on the row turns. */
export const SwitchRow = ({ title, on, expanded = false, onPress }: SwitchRowProps) => (
  <Switch
    on={on}
    label={title}
    onChange={onPress}
    style={[styles.row, expanded && styles.expanded]}
  >
    <Text style={styles.title}>{title}</Text>
  </Switch>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 8,
    backgroundColor: myColors.white,
  },
  expanded: { borderColor: '#749C84' },
  title: { flex: 1, fontFamily: myfonts.Medium, fontSize: 16, color: myColors.textDarkNew },
});
