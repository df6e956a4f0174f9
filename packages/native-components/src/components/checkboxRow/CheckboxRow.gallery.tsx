/*
 * Shows a checkbox row that starts ticked and keeps its own state, so pressing it has an effect.
 */
import { useIsOpen } from "@quorvale/hooks";
import { CheckboxRow } from ".";

const InteractiveCheckboxRow = () => {
  const [isChecked, { toggle }] = useIsOpen(true);
  return (
    <CheckboxRow isChecked={isChecked} label="Save this card for future transactions" onPress={toggle} />
  );
};

export const states = { "press it": <InteractiveCheckboxRow /> };
