import { FilterSheet } from "../filterSheet";
import { DistanceFormDataLayer } from "./DistanceFormDataLayer";

type DistanceModalProps = { isVisible?: boolean; onHide: () => void };

/** Asks how far away the entries of the list behind it may be, whose screen's parameters it writes. */
export const DistanceModal = ({ isVisible = false, onHide }: DistanceModalProps) => (
  <FilterSheet isVisible={isVisible} onHide={onHide} title="DISTANCE AWAY">
    <DistanceFormDataLayer onHide={onHide} />
  </FilterSheet>
);
