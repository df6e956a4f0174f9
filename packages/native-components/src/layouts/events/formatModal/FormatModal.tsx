import { FilterSheet } from "../../../components/filterSheet";
import { FormatForm } from "./FormatForm";

type FormatModalProps = { isVisible: boolean; onHide: () => void };

/** Asks for the kind of classes. */
export const FormatModal = ({ isVisible, onHide }: FormatModalProps) => (
  <FilterSheet isVisible={isVisible} onHide={onHide} title="CLASS TYPE">
    <FormatForm onHide={onHide} />
  </FilterSheet>
);
