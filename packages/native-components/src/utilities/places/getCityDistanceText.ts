type Location = {
  readonly city?: string | null;
  readonly state?: string | null;
  /** Miles from the person. There are none before the phone knows its position. */
  readonly distance?: number | null;
};

/** Washington, DC • 1.2 Miles; only what is known of it. */
export const getCityDistanceText = (location?: Location | null): string => {
  const { city, distance, state } = location ?? {};
  return [[city, state].filter(Boolean).join(", "), distance != null && `${distance} Miles`]
    .filter(Boolean)
    .join(" • ");
};
