/** A group of the advanced filter. */
export interface OptionGroup<Item = unknown> {
  id: string;
  items: Item[];
}

export function getOption<Group extends OptionGroup>(
  groups: readonly Group[] | null | undefined,
  id: string,
): Group | undefined {
  return groups?.find((group) => group.id === id);
}

/** A copy of one group with another's items after its own; an empty record without the first group. */
export function mergeOptions<Group extends OptionGroup>(
  groups: readonly Group[] | null | undefined,
  id: string,
  otherId: string,
): Partial<Group> {
  const group = getOption(groups, id);
  const other = getOption(groups, otherId);
  if (!group) return {};
  return other ? { ...group, items: [...group.items, ...other.items] } : { ...group };
}
