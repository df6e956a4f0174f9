type Location = {
  readonly city?: string | null;
  readonly state?: string | null;
  /** Miles from the user. Null until the phone knows its position. */
  readonly distance?: number | null;
};

/**
 * Returns the city and the distance of a place, as in "Washington, DC • 1.2 Miles". Unknown parts are left
 * out.
 */
export const getCityDistanceText = (location?: Location | null): string => {
  const { city, distance, state } = location ?? {};
  return [[city, state].filter(Boolean).join(", "), distance != null && `${distance} Miles`]
    .filter(Boolean)
    .join(" • ");
};
