import { announce } from "../../announcements";
import type { FullScreenModalProps } from "../types";

/**
 * Announces the title of a modal to screen readers, because modals on phones have no accessible name. Screen readers read the
 * text of an alert dialog by themselves.
 */
export const announceTitle = ({
  "aria-label": title,
  role,
}: Pick<FullScreenModalProps, "aria-label" | "role">): void => {
  if (title && role !== "alertdialog") announce(title);
};
