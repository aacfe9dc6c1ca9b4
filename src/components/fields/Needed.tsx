import { use, useEffect, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { myColors } from '../../core/theme/Theme';
import { useKeptClear } from '../keptClear';
import { FormContext, type RowName } from './useMissing';

interface NeededProps {
  name?: RowName;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A row that a form can't do without. `useMissing` says how the page shows that it is missing. */
export function Needed({ name, style, children }: NeededProps) {
  const form = use(FormContext);
  const missing = form?.missing.find(({ row }) => row === name);
  // The message tells of the first one, which it must not cover.
  const mark = useKeptClear(!!missing && missing === form?.missing[0]);

  useEffect(() => {
    if (mark.current && form?.isGoal(name)) form.goTo(mark.current);
  });

  return (
    <View style={style}>
      {missing && (
        <View
          ref={mark}
          accessible
          role="note"
          aria-label={missing.text}
          tabIndex={-1}
          style={styles.mark}
        />
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  /** Around the row, and behind it. */
  mark: {
    position: 'absolute',
    top: -5,
    bottom: -5,
    start: -5,
    end: -5,
    borderWidth: 2,
    borderColor: myColors.red,
    borderRadius: 12,
  },
});
