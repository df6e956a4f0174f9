import { Checkin } from "../../../components/checkin";
import { useLoginGate } from "../../../hooks/useLoginGate";
import { CheckinSection } from "./CheckinSection";
import type { CheckinSectionGym } from "./CheckinSection.fragments";

type CheckinSectionDataLayerProps = CheckinSectionGym & {
  closeCheckin: () => void;
  isCheckinOpen: boolean;
  openCheckin: () => void;
};

/** Whoever stands at the venue checks in here. */
export const CheckinSectionDataLayer = ({
  closeCheckin,
  id,
  isCheckinOpen,
  isOpen,
  openCheckin,
}: CheckinSectionDataLayerProps) => {
  const passGate = useLoginGate();
  return (
    <>
      <CheckinSection isOpen={isOpen} openCheckin={() => passGate(openCheckin)} />
      <Checkin gymId={id} isOpen={isCheckinOpen} onClose={closeCheckin} />
    </>
  );
};
