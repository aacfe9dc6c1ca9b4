/*
 * Loads the fields that belong to the kind chosen in a held draft, marks what is still missing and
 * opens the next step. The draft is read as a live value, so the marks follow its changes.
 */
import { useNavigation } from '@react-navigation/native';

import { useMissing } from '../components/fields/useMissing';
import { showError } from '../core/messages';
import { errorText } from '../core/requests/request';
import { useAnswer } from '../core/requests/useAnswer';
import type { Navigation } from '../core/routing/routes';
import type { HeldDraft, missingInForm } from './adDraft';
import { getFields } from './adRequests';

/** What the kind of an ad asks, and the way to the next step once nothing is missing. */
export function useKindFields(
  held: HeldDraft,
  missing: typeof missingInForm,
  next: 'AddProductToMarket3' | 'AddProductToMarket4',
) {
  const { navigate } = useNavigation<Navigation>();
  const draft = held.useValue();
  const { category_id = 0, kind } = draft;
  // Without a kind there is no function to call, so nothing is asked for.
  const fields = useAnswer(kind ? getFields : undefined, category_id, kind?.id ?? 0);
  // A failed load counts as one more lack, which makes `goOn` show its error and stop.
  const [marks, showMissing] = useMissing([
    ...missing(draft, fields.data ?? []),
    fields.failure && { row: 'fields', text: errorText(fields.failure) },
  ]);

  const goOn = () => {
    const lack = showMissing();
    if (lack) return showError(lack.text);
    // While the fields are loading there may be no lack to show, yet the next step needs them.
    if (fields.data) navigate(next, { draft: held, fields: fields.data });
  };
  return { fields, marks, goOn };
}
