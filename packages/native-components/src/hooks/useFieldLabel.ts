import { useId } from "react";
import { isAndroid } from "../utilities/platform";

/**
 * Connects a text field with its visible label for screen readers. On Android, they ignore the `aria-label` of
 * a filled field, so the field has to refer to the label. Its `aria-label` is undefined there, because
 * `TextInput` would otherwise use the placeholder as the name. Elsewhere, the label is hidden from them,
 * because they already read it with the field.
 */
export const useFieldLabel = (label: string | null | undefined) => {
  const id = useId();
  return isAndroid
    ? { nameProps: { "aria-label": undefined, "aria-labelledby": id }, labelProps: { nativeID: id } }
    : { nameProps: { "aria-label": label ?? undefined }, labelProps: { "aria-hidden": true } };
};
