import { Text } from '../Text';
import { useWhiteBox } from '../whiteBox';
import { barStyles } from './barStyles';
import { Switch } from './Switch';

interface SwitchRowProps {
  title: string;
  on: boolean;
  /** More stands below it. */
  expanded?: boolean;
  onPress: () => void;
}

/** A title with a switch, which a tap anywhere on the row turns. */
export function SwitchRow({ title, on, expanded = false, onPress }: SwitchRowProps) {
  const box = useWhiteBox();
  return (
    <Switch
      on={on}
      label={title}
      onChange={onPress}
      style={[barStyles.bar, box, expanded && barStyles.expanded]}
    >
      <Text style={barStyles.title}>{title}</Text>
    </Switch>
  );
}
