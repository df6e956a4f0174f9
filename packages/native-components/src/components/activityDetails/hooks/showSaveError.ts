/*
 * Shows a failed save as an alert; callers can replace the general title and the buttons.
 */
import type { ErrorLike } from "@apollo/client";
import type { AlertButton } from "@quorvale/device";
import { showErrorAlert } from "../../../utilities/errors";

export const showSaveError = (
  error: ErrorLike,
  title = "Your changes weren’t saved",
  buttons?: AlertButton[],
): void => showErrorAlert(error, title, undefined, buttons);
