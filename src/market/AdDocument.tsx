/*
 * Lets whoever posts an ad attach a document to one of its fields, and shows the name of the
 * attached one. The caller owns the entry: a chosen file goes out through onChange, and what comes
 * back as entry is drawn.
 */
import { StyleSheet, View } from 'react-native';

import { AddPictureTile } from '../components/cards/AddPictureTile';
import { FieldTitle } from '../components/FieldTitle';
import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import { showError } from '../core/messages';
import { w } from '../core/theme/sizing';
import { textStyles } from '../core/theme/textStyles';
import { darvoMyColors, myColors } from '../core/theme/Theme';
import { chooseDocument } from '../platform/documents';
import { isCancelled } from '../platform/pictures';
import type { AdFieldEntry } from './adDraft';

interface AdDocumentProps {
  entry?: AdFieldEntry;
  onChange: (entry: AdFieldEntry) => void;
}

/** The paper that answers a field of an ad. */
export function AdDocument({ entry, onChange }: AdDocumentProps) {
  const choose = async () => {
    try {
      // Runs only once a document has been chosen, so a failed or cancelled choice leaves the
      // former entry in place.
      onChange({ name: await chooseDocument() });
    } catch (error) {
      // Changing one's mind lands here as well, but needs no message.
      if (!isCancelled(error)) showError(strings('This file can’t be used'));
    }
  };

  return (
    <View style={styles.field}>
      <FieldTitle
        title={strings(entry ? 'Add File' : 'Health certificate, if available')}
        width={w(331)}
      />
      {entry && <Text style={styles.name}>{fileName(entry.name)}</Text>}
      <AddPictureTile title={strings(entry ? 'change File' : 'Add File')} onPress={choose} />
    </View>
  );
}

/** Of one that the ad has already, its address tells it. */
function fileName(file: AdFieldEntry['name']) {
  // A file with a name of its own shows that. Otherwise the part after the last slash counts:
  // 'docs/7/paper.pdf' gives 'paper.pdf'. Without a slash lastIndexOf gives -1, so the slice
  // starts at 0 and keeps the whole text.
  if (typeof file === 'object' && 'name' in file) return file.name;
  const address = typeof file === 'object' ? file.path : String(file);
  return address.slice(address.lastIndexOf('/') + 1);
}

const styles = StyleSheet.create({
  field: { alignItems: 'center' },
  name: {
    ...textStyles.text,
    width: w(331),
    marginBottom: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: myColors.inputFocusBorder,
    borderRadius: 15,
    textDecorationLine: 'underline',
    color: darvoMyColors.textColorInWhiteBG,
  },
});
