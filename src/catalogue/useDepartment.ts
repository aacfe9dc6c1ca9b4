import { useWhileHere } from '../core/requests/server';
import { useAnswer } from '../core/requests/useAnswer';
import { getCategories, getSubCategories } from './catalogueRequests';
import type { Department } from './records';

/** The contents of a department, and its name. */
export function useDepartment({ id, name: given }: Department) {
  const name = useWhileHere(given);
  const contents = useAnswer(getSubCategories, id);
  // Banners and push messages know no more than the id.
  const departments = useAnswer(name ? undefined : getCategories);

  return { contents, name: name ?? departments.data?.find((one) => one.id === id)?.name };
}
