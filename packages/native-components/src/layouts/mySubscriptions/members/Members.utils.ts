/** Sorts the members so that the owner of the plan comes first, if the list includes them. */
export const sortMembers = <Member extends { readonly id: number }>({
  authorizedUserId,
  dependents,
}: {
  authorizedUserId: number | null;
  dependents: readonly Member[];
}): Member[] =>
  [...dependents].sort(
    (one, other) => Number(other.id === authorizedUserId) - Number(one.id === authorizedUserId),
  );
