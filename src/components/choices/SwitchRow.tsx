import { StyleSheet } from 'react-native';

import { myfonts } from '../../core/theme/myfonts';
import { myColors } from '../../core/theme/Theme';
import { Text } from '../Text';
import { bar } from './bar';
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
  <Switch on={on} label={title} onChange={onPress} style={[bar, expanded && styles.expanded]}>
    <Text style={styles.title}>{title}</Text>
  </Switch>
);

const styles = StyleSheet.create({
  expanded: { borderColor: '#749C84' },
  title: { flex: 1, fontFamily: myfonts.Medium, fontSize: 16, color: myColors.textDarkNew },
});
