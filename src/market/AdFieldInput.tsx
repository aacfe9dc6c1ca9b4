/*
 * Picks the control that fits the type of a field: a list, a counter, a file or, for whatever is
 * left, a text input. Each turns what the customer does into an entry for onChange and draws the
 * entry it is given, so the answer itself stays with the caller. Units are looked at only after
 * the special types have been dealt with.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AddPictureTile } from '../components/cards/AddPictureTile';
import { PictureTile } from '../components/cards/PictureTile';
import { ChooseItemList } from '../components/choices/ChooseItemList';
import { CounterDarvo } from '../components/choices/CounterDarvo';
import { CustomInputMarket } from '../components/fields/CustomInputMarket';
import { FieldTitle } from '../components/FieldTitle';
import { ImagePickerModal } from '../components/modals/ImagePickerModal';
import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import { w } from '../core/theme/sizing';
import { textStyles } from '../core/theme/textStyles';
import { AdDocument } from './AdDocument';
import type { AdFieldEntry } from './adDraft';
import { isPdf } from './isPdf';
import type { AdField } from './records';

interface AdFieldInputProps {
  field: AdField;
  entry?: AdFieldEntry;
  onChange: (entry?: AdFieldEntry) => void;
  /** On a page of their own, lists stand open, and a file can be any paper. */
  isAlone?: boolean;
}

/** Asks whoever posts an ad for one field of its kind. */
export function AdFieldInput({ field, entry, onChange, isAlone }: AdFieldInputProps) {
  const { name = '', type, is_required, values, unit, units, icon } = field;

  // The chosen item is found by id. The name in the entry only serves the title, as in 'Colour
  // (Red)'.
  if (type === 'select') {
    return (
      <ChooseItemList
        singleChoice
        autoClosed={!isAlone}
        headerTitle={name}
        isRequired={is_required}
        title={entry ? `${name} (${entry.name})` : name}
        data={values}
        choosenCards={values.find(({ id }) => id === entry?.id) ?? null}
        onChooseCard={(chosen) => {
          // Choosing the same item again changes nothing and isn't reported. When no item is
          // chosen any more, undefined goes out as the entry, which clears the field.
          if (chosen?.id !== entry?.id) {
            onChange(chosen && { id: chosen.id, name: chosen.name ?? '' });
          }
        }}
      />
    );
  }
  // A field without an answer is shown as 0, but no entry is written for it until the count
  // changes.
  if (type === 'counter') {
    return (
      <View>
        <FieldTitle
          title={unit ? `${name} ( ${unit} )` : name}
          required={is_required}
          width={w(331)}
        />
        <CounterDarvo
          countSize="large"
          label={name}
          countValue={Number(entry?.name ?? 0)}
          startCounter={0}
          onChangeCount={(count) => onChange({ name: count })}
          style={styles.counter}
        />
      </View>
    );
  }
  if (type === 'file') {
    // An entry that is a PDF already is drawn as a document even within the whole form, since a
    // picture tile couldn't show it. Only a text can be tested so: a file just picked is an object
    // and leaves the choice to isAlone.
    const isPaper = typeof entry?.name === 'string' && isPdf(entry.name);
    const FileField = isAlone || isPaper ? AdDocument : PictureField;
    return <FileField entry={entry} onChange={onChange} />;
  }

  // Shared by both inputs below. The value is made a text because an entry can also hold a number,
  // such as a count. The const assertion keeps the keyboard and return key types as literals,
  // which the input's props may demand.
  const text = {
    headerTitle: name,
    placeholder: name,
    required: is_required,
    imageUri: icon,
    value: String(entry?.name ?? ''),
    keyboardType: type === 'number' ? 'number-pad' : 'default',
    returnKeyType: 'done',
  } as const;
  // Amount and unit are reported together, because each report replaces the entry as a whole: one
  // without the unit would lose it as soon as the customer types on.
  if (units.length) {
    return (
      <CustomInputMarket
        {...text}
        units
        unitsValues={units}
        unitId={entry?.unit}
        onChangeText={({ val = '', unit: chosen }) => onChange({ name: val, unit: chosen })}
      />
    );
  }
  // A single unit leaves nothing to choose, so it just stands beside the text and isn't part of
  // the entry.
  return (
    <CustomInputMarket
      {...text}
      leftComponet={unit ? () => <Text style={textStyles.remark}>{unit}</Text> : undefined}
      onChangeText={(typed) => onChange({ name: typed })}
    />
  );
}

function PictureField({ entry, onChange }: Pick<AdFieldInputProps, 'entry' | 'onChange'>) {
  const [isPicking, setIsPicking] = useState(false);
  // A picture just picked is an object with a path, any other value serves as the address itself.
  // The field holds one picture: picking another replaces it, and deleting reports undefined.
  const picture = entry?.name;
  return (
    <View>
      <FieldTitle title={strings('Health certificate, if available')} width={w(331)} />
      <View style={styles.tiles}>
        <AddPictureTile title={strings('Add File')} onPress={() => setIsPicking(true)} />
        {!!picture && (
          <PictureTile
            uri={typeof picture === 'object' ? picture.path : String(picture)}
            onDelete={() => onChange(undefined)}
          />
        )}
      </View>
      <ImagePickerModal
        noSpecificSize
        isVisible={isPicking}
        onClose={() => setIsPicking(false)}
        onSuccess={(picked) => onChange({ name: picked })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  counter: { alignSelf: 'center' },
  tiles: { flexDirection: 'row', justifyContent: 'center', gap: 16 },
});
