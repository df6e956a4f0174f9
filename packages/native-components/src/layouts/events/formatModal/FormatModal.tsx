/*
 * Puts the format form in a filter sheet and gives both the same `onHide`, so applying a format
 * also closes the sheet.
 */
import { FilterSheet } from "../../../components/filterSheet";
import { FormatFormDataLayer } from "./FormatFormDataLayer";

type FormatModalProps = { isVisible: boolean; onHide: () => void };

/** Lets the user choose the type of classes. */
export const FormatModal = ({ isVisible, onHide }: FormatModalProps) => (
  <FilterSheet isVisible={isVisible} onHide={onHide} title="CLASS TYPE">
    <FormatFormDataLayer onHide={onHide} />
  </FilterSheet>
);
