/** Labels of the required fields, in the order in which the alert lists them. */
const REQUIRED_FIELD_LABELS = {
  name: "class title",
  photo: "photo",
  description: "description",
  activityId: "activity type",
} as const;

type RequiredField = keyof typeof REQUIRED_FIELD_LABELS;

/**
 * Returns the labels of the required fields that are empty. Fields that `values` doesn't contain are skipped.
 */
export const getMissingFieldLabels = (
  values: Readonly<Partial<Record<RequiredField, number | string | null | undefined>>>,
): string[] =>
  (Object.keys(REQUIRED_FIELD_LABELS) as RequiredField[])
    .filter((name) => name in values && !values[name])
    .map((name) => REQUIRED_FIELD_LABELS[name]);

export const MISSING_FIELDS_TITLE = "Almost there...";

export const getMissingFieldsText = (invalidFields: readonly string[]): string =>
  `Please add a ${invalidFields.join(", ")}`;

/** Returns whether `photo` is the URL of a stored photo. A new photo is a JPEG in Base64 instead. */
export const isStoredPhoto = (photo: string): boolean => photo.startsWith("https");
