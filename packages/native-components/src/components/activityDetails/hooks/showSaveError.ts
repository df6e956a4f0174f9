import type { ErrorLike } from "@apollo/client";
import type { AlertButton } from "@quorvale/device";
import { showErrorAlert } from "../../../utilities/errors";

export const showSaveError = (error: ErrorLike, subject = "Your change", buttons?: AlertButton[]): void =>
  showErrorAlert(error, `${subject} wasn’t saved`, undefined, buttons);
