import { useIsOpen } from "@quorvale/hooks";
import { useLocationGate } from "../../hooks/useLocationGate";
import { DistanceModal, getDistanceTitle } from "../distanceModal";
import { ToggleFilter } from "../toggleFilter";

/** A chip that filters a list by distance, and a sheet to choose that distance. `distance` is in miles. */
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
