/** What a template has to have, in the order in which the form asks for it. */
const REQUIRED_FIELD_LABELS = {
  name: "class title",
  photo: "photo",
  description: "description",
  activityId: "activity type",
} as const;

type RequiredField = keyof typeof REQUIRED_FIELD_LABELS;

/** Names what is still empty of the given values. */
export const getMissingFieldLabels = (
  values: Readonly<Partial<Record<RequiredField, number | string | null | undefined>>>,
): string[] =>
  (Object.keys(REQUIRED_FIELD_LABELS) as RequiredField[])
    .filter((name) => name in values && !values[name])
    .map((name) => REQUIRED_FIELD_LABELS[name]);

export const MISSING_FIELDS_TITLE = "Almost there...";

export const getMissingFieldsText = (invalidFields: readonly string[]): string =>
  `Please add a ${invalidFields.join(", ")}`;

/** A stored photo has an address, a new one is a JPEG picture in Base64. */
export const isStoredPhoto = (photo: string): boolean => photo.startsWith("https");
