import { useRef } from 'react';

interface Focusable {
  focus: () => void;
}

/** Leads the return key from each field of a form to the next: `<Field {...inOrder('street')} />`. */
export function useFieldOrder<Name extends string>(...order: Name[]) {
  const fields = useRef(new Map<Name | undefined, Focusable | null>());

  return (name: Name) => ({
    ref: (field: Focusable | null) => void fields.current.set(name, field),
    onSubmitEditing: () => fields.current.get(order[order.indexOf(name) + 1])?.focus(),
  });
}
