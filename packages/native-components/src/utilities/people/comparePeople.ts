type Text = string | null | undefined;
type Person = { readonly firstname?: string | null; readonly lastname?: string | null };

/**
 * Compares two strings for sorting. Capital letters come before lowercase letters, and missing strings come
 * last.
 */
export const compareTexts = (one: Text, other: Text): number => {
  if (one == null || other == null) return Number(one == null) - Number(other == null);
  if (one === other) return 0;
  return one < other ? -1 : 1;
};

export const comparePeople = (one?: Person | null, other?: Person | null): number =>
  compareTexts(one?.firstname, other?.firstname) || compareTexts(one?.lastname, other?.lastname);
