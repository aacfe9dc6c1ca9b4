interface Entry {
  id: number | string;
}

/** Takes the entry away if it was chosen, and puts it behind the others if not. */
export const withSwitched = <One extends Entry>(chosen: readonly One[], entry: One) => {
  const others = chosen.filter(({ id }) => id !== entry.id);
  return others.length < chosen.length ? others : [...others, entry];
};
