/*
 * Draws the filter for one field of a category under a heading with its name. What is sought comes
 * in through the props, and each change goes straight out through onChange, so nothing is kept
 * here. The shape of that value depends on the type of the field, which is why it must only be
 * given back to the field it came from.
 */
import { StyleSheet, View } from 'react-native';

import { ChipRow } from '../components/choices/ChipRow';
import { CounterDarvo } from '../components/choices/CounterDarvo';
import { CustomInputMarket } from '../components/fields/CustomInputMarket';
import { CustomInputSmall } from '../components/fields/CustomInputSmall';
import { SectionHeader } from '../components/headers/SectionHeader';
import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import { textStyles } from '../core/theme/textStyles';
import type { FieldSearch } from './adFilter';
import type { AdField } from './records';

interface AdFieldSearchProps {
  field: AdField;
  sought?: FieldSearch;
  onChange: (sought: FieldSearch) => void;
}

/** What ads have to say about a field of their category. */
export function AdFieldSearch({ field, sought, onChange }: AdFieldSearchProps) {
  const { name = '', type = '', values, unit } = field;
  // Decided before the heading is drawn, so that none is left standing alone: a select without
  // values, for example, has nothing to choose from.
  const canBeSought = ['counter', 'number', 'text'].includes(type) || values.length > 0;
  if (!canBeSought) return null;
  // These inputs show the unit beside what is typed. Other fields carry it in the heading, as in
  // 'Weight ( kg )', so it doesn't appear twice.
  const hasUnitBeside = type === 'number' || type === 'text';

  return (
    <View style={styles.section}>
      <SectionHeader
        title={unit && !hasUnitBeside ? `${name} ( ${unit} )` : name}
        style={styles.inset}
      />
      <Control field={field} sought={sought} onChange={onChange} />
    </View>
  );
}

function Control({ field, sought, onChange }: AdFieldSearchProps) {
  const { name = '', type, values, unit, icon } = field;
  const unitText = unit
    ? () => <Text style={[textStyles.smallRemark, styles.unit]}>{unit}</Text>
    : undefined;

  if (type === 'select' && values.length) {
    // TypeScript can't tell the shape from the field's type, hence the cast. With nothing sought,
    // id is undefined.
    const { id } = (sought ?? {}) as { id?: number };
    return <ChipRow chips={values} chosenId={id} onChoose={onChange} />;
  }
  if (type === 'counter') {
    return (
      <CounterDarvo
        countSize="large"
        label={name}
        countValue={Number(sought ?? 0)}
        startCounter={0}
        onChangeCount={onChange}
        style={styles.counter}
      />
    );
  }
  if (type === 'number') {
    const range = (sought ?? {}) as { from?: string; to?: string };
    // Builds one end of the range and spreads the other into each report: with { from: '100' }
    // sought, typing 500 at the other end leads to { from: '100', to: '500' }. An emptied input
    // leaves an empty text. It is called as a function, not used as a component, because a
    // component created on each render would be mounted anew and lose the focus while typing.
    const bound = (end: 'from' | 'to') => (
      <CustomInputSmall
        label={`${name}, ${strings(end)}`}
        placeholder="000000"
        keyboardType="number-pad"
        value={range[end] ?? ''}
        onChangeText={(text) => onChange({ ...range, [end]: text })}
        leftComponet={unitText}
        style={styles.bound}
      />
    );
    return (
      <View style={[styles.range, styles.inset]}>
        {bound('from')}
        <Text style={textStyles.row}>{strings('to')}</Text>
        {bound('to')}
      </View>
    );
  }
  if (type === 'text') {
    return (
      <CustomInputMarket
        placeholder={name}
        imageUri={icon}
        value={String(sought ?? '')}
        onChangeText={onChange}
        leftComponet={unitText}
        returnKeyType="done"
        style={styles.inset}
        inputViewStyle={styles.wide}
      />
    );
  }
  return null;
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  inset: { marginHorizontal: 16 },
  wide: { width: '100%' },
  counter: { width: 'auto', marginHorizontal: 16 },
  range: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  bound: { flex: 1 },
  unit: { textAlign: 'center' },
});
