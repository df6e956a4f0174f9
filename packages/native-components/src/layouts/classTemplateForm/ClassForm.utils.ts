/** What a template has to have, in the order in which the form asks for it. */
const LABELS = {
  name: "class title",
  photo: "photo",
  description: "description",
  activityId: "activity type",
} as const;

type Needed = keyof typeof LABELS;

/** Names what is still empty of the given values. */
export const getInvalidFields = (
  values: Readonly<Partial<Record<Needed, number | string | null | undefined>>>,
): string[] =>
  (Object.keys(LABELS) as Needed[])
    .filter((name) => name in values && !values[name])
    .map((name) => LABELS[name]);

export const MISSING_TITLE = "Almost there...";

export const getMissingText = (invalidFields: readonly string[]): string =>
  `Please add a ${invalidFields.join(", ")}`;

/** A stored photo has an address, a new one is a JPEG picture in Base64. */
export const getIsStored = (photo: string): boolean => photo.startsWith("https");
