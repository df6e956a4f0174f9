import type { ErrorLike } from "@apollo/client";
import { showErrorAlert } from "../../utilities/errors";

/** Shows why a class wasn't saved. If the start time is in the past, the alert says so. */
export const showClassSaveError = (error: ErrorLike, title?: string, message?: string): void =>
  error.message.includes("StartTime must be in the future")
    ? showErrorAlert(error, "Start time", "must be in the future")
    : showErrorAlert(error, title, message);
