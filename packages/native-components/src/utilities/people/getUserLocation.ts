/**
 * Joins city and state with a comma, or gives null when either is missing or empty.
 */
type Location = { readonly city?: string | null; readonly state?: string | null };

export const getUserLocation = ({
  user,
}: {
  user?: { readonly location?: Location | null } | null;
}): string | null => {
  const { city, state } = user?.location ?? {};
  return city && state ? `${city}, ${state}` : null;
};
