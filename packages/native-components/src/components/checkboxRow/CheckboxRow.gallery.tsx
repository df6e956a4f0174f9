import { useIsOpen } from "@quorvale/hooks";
import { CheckboxRow } from ".";

const Ticking = () => {
  const [isTicked, { toggle }] = useIsOpen(true);
  return <CheckboxRow isTicked={isTicked} label="Save this card for future transactions" onPress={toggle} />;
};

export const states = { "press it": <Ticking /> };
