import { FilterSheet } from "../filterSheet";
import { DistanceFormDataLayer } from "./DistanceFormDataLayer";

type DistanceModalProps = { isVisible?: boolean; onHide: () => void };

/**
 * Lets the user set a maximum distance for the list behind this modal. The distance is stored in the route
 * parameters.
 */
export const DistanceModal = ({ isVisible = false, onHide }: DistanceModalProps) => (
  <FilterSheet isVisible={isVisible} onHide={onHide} title="DISTANCE AWAY">
    <DistanceFormDataLayer onHide={onHide} />
  </FilterSheet>
);
