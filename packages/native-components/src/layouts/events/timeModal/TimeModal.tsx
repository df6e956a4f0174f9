import { FilterSheet } from "../../../components/filterSheet";
import { TimeFormDataLayer } from "./TimeFormDataLayer";

type TimeModalProps = { isVisible: boolean; onHide: () => void };

/** Lets the user choose the hours of the day between which the classes start. */
export const TimeModal = ({ isVisible, onHide }: TimeModalProps) => (
  <FilterSheet isVisible={isVisible} onHide={onHide} title="TIME OF DAY">
    <TimeFormDataLayer onHide={onHide} />
  </FilterSheet>
);
