import type { ErrorLike } from "@apollo/client";
import { showErrorAlert } from "../../utilities/errors";

/** Tells why a class wasn't stored. The server takes none that begins in the past. */
export const showClassSaveError = (error: ErrorLike, title?: string, message?: string): void =>
  error.message.includes("StartTime must be in the future")
    ? showErrorAlert(error, "Start time", "must be in the future")
    : showErrorAlert(error, title, message);
