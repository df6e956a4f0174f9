/*
 * Connects the check-in bar to the check-in component. The button goes through the login gate
 * first.
 */
import { Checkin } from "../../../components/checkin";
import { useLoginGate } from "../../../hooks/useLoginGate";
import { CheckinSection } from "./CheckinSection";
import type { CheckinSectionGym } from "./CheckinSection.fragments";

type CheckinSectionDataLayerProps = CheckinSectionGym & {
  closeCheckin: () => void;
  /**
   * Owned by the caller. This component asks for changes through openCheckin and closeCheckin and
   * keeps no copy.
   */
  isCheckinOpen: boolean;
  openCheckin: () => void;
};

/** Lets members who are at the venue check in. */
export const CheckinSectionDataLayer = ({
  closeCheckin,
  id,
  isCheckinOpen,
  isOpen,
  openCheckin,
}: CheckinSectionDataLayerProps) => {
  // Receives openCheckin as a callback, so the gate decides when it runs.
  const requireLogin = useLoginGate();
  return (
    <>
      <CheckinSection isOpen={isOpen} openCheckin={() => requireLogin(openCheckin)} />
      <Checkin gymId={id} isOpen={isCheckinOpen} onClose={closeCheckin} />
    </>
  );
};
