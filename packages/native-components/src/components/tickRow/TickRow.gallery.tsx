import { useIsOpen } from "@quorvale/hooks";
import { TickRow } from ".";

const Ticking = () => {
  const [isTicked, { toggle }] = useIsOpen(true);
  return <TickRow isTicked={isTicked} label="Save this card for future transactions" onPress={toggle} />;
};

export const states = { "press it": <Ticking /> };
