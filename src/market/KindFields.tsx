/*
 * Draws one input for each loaded field of an ad's kind and writes the entries back into a shared
 * draft. The draft lives outside, in `held`: reading it here redraws the inputs, and `answerField`
 * stores a new entry under the field's id.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';

import { Needed } from '../components/fields/Needed';
import { LoadFailed } from '../components/lists/LoadFailed';
import { errorText } from '../core/requests/request';
import type { Answer } from '../core/requests/useAnswer';
import { myColors } from '../core/theme/Theme';
import { answerField, answerTo, type HeldDraft } from './adDraft';
import { AdFieldInput } from './AdFieldInput';
import type { AdField } from './records';

interface KindFieldsProps {
  /**
   * Owned by the form around it; entries outlive this component because they are kept there.
   */
  held: HeldDraft;
  fields: Answer<AdField[]>;
  /** They have a page to themselves. */
  areAlone?: boolean;
}

/** The fields that the kind of an ad asks for. */
export function KindFields({ held, fields, areAlone }: KindFieldsProps) {
  const draft = held.useValue();
  // The three parts are independent, so fields that have already loaded stay visible beside a
  // spinner or a failure with its retry.
  return (
    <>
      {fields.loading && <ActivityIndicator color={myColors.blue2} />}
      {fields.failure && (
        <Needed name="fields" style={styles.row}>
          <LoadFailed text={errorText(fields.failure)} onRetry={fields.reload} />
        </Needed>
      )}
      {fields.data?.map((field) => (
        <Needed key={field.id} name={field.id} style={styles.row}>
          <AdFieldInput
            field={field}
            entry={answerTo(field, draft)}
            onChange={(entry) => answerField(held, field.id, entry)}
            isAlone={areAlone}
          />
        </Needed>
      ))}
    </>
  );
}

const styles = StyleSheet.create({ row: { marginHorizontal: 16 } });
