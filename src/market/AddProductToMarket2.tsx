import { useEffect, useEffectEvent } from 'react';

import { strings } from '../core/localisation/Localization';
import { useWhileHere } from '../core/requests/server';
import type { ScreenProps } from '../core/routing/routes';
import { answerField, missingInFields, type HeldDraft } from './adDraft';
import { AdFormPage } from './AdFormPage';
import { AdStart } from './AdStart';
import { KindFields } from './KindFields';
import { useKindFields } from './useKindFields';

type Props = ScreenProps<'AddProductToMarket2'>;

/** The step that asks for the fields of a kind alone. */
export function AddProductToMarket2({ route }: Props) {
  // The ids of another server mean something else.
  const params = useWhileHere(route.params);
  return <AdStart known={params}>{(held) => <FieldsForm held={held} params={params} />}</AdStart>;
}

function FieldsForm({ held, params }: { held: HeldDraft; params?: Props['route']['params'] }) {
  const { fields, marks, goOn } = useKindFields(held, missingInFields, 'AddProductToMarket3');

  const takeChoice = useEffectEvent(() => {
    const { catId, id, name = '' } = params ?? {};
    if (catId !== undefined) answerField(held, catId, { id, name });
  });
  // The same choice may come again after another one.
  useEffect(() => takeChoice(), [params]);

  return (
    <AdFormPage
      marks={marks}
      next={{ title: strings('next'), loading: fields.loading, onPress: goOn }}
    >
      <KindFields areAlone held={held} fields={fields} />
    </AdFormPage>
  );
}
