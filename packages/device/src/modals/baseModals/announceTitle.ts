import { announce } from "../../announcements";
import type { FullScreenModalProps } from "../types";

/**
 * Announces the title of a modal to screen readers, because modals on phones have no accessible name. Alert
 * dialogs are left out, because screen readers read their text anyway.
 */
export const announceTitle = ({
  "aria-label": title,
  role,
}: Pick<FullScreenModalProps, "aria-label" | "role">): void => {
  if (title && role !== "alertdialog") announce(title);
};
