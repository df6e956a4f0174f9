import { useId } from "react";
import { isAndroid } from "../utilities/platform";

/**
 * Connects a text field with its visible label for screen readers.
 *
 * - Android's screen reader ignores the `aria-label` of a filled field, so the field refers to the label by
 *   its id. The undefined `aria-label` keeps `TextInput` from using the placeholder as the field's name.
 * - Elsewhere, the label's text is the `aria-label` of the field. The label itself is hidden from screen
 *   readers, which would otherwise read the text twice.
 */
export const useFieldLabel = (label: string | null | undefined) => {
  const id = useId();
  return isAndroid
    ? { nameProps: { "aria-label": undefined, "aria-labelledby": id }, labelProps: { nativeID: id } }
    : { nameProps: { "aria-label": label ?? undefined }, labelProps: { "aria-hidden": true } };
};
