import { FilterSheet } from "../filterSheet";
import { DistanceFormDataLayer } from "./DistanceFormDataLayer";

type DistanceModalProps = { isVisible?: boolean; onHide: () => void };

/**
 * Lets the user set the maximum distance of the entries in the list behind the modal. The distance is saved in the route
 * parameters of the list's screen.
 */
export const DistanceModal = ({ isVisible = false, onHide }: DistanceModalProps) => (
  <FilterSheet isVisible={isVisible} onHide={onHide} title="DISTANCE AWAY">
    <DistanceFormDataLayer onHide={onHide} />
  </FilterSheet>
);
