import { useIsOpen } from "@quorvale/hooks";
import { useLocationGate } from "../../hooks/useLocationGate";
import { DistanceModal, getDistanceTitle } from "../distanceModal";
import { ToggleFilter } from "../toggleFilter";

/** The chip for how far away the entries may be, in miles, and the sheet to choose it. */
export const DistanceFilter = ({ distance }: { distance: number | null | undefined }) => {
  const [isOpen, { setClosed, setOpen }] = useIsOpen(false);
  return (
    <>
      <ToggleFilter
        hasOptions
        onPressOptions={setOpen}
        paramsKey="isDistanceOn"
        guard={useLocationGate()}
        title={getDistanceTitle(distance)}
      />
      <DistanceModal isVisible={isOpen} onHide={setClosed} />
    </>
  );
};
