import { announce } from "../../announcements";
import type { FullScreenModalProps } from "../types";

/** A phone has no name for its windows, so a screen reader is told. The words of a dialog it reads by itself. */
export const announceTitle = ({
  "aria-label": title,
  role,
}: Pick<FullScreenModalProps, "aria-label" | "role">): void => {
  if (title && role !== "alertdialog") announce(title);
};
