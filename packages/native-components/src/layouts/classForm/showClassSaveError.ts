import type { ErrorLike } from "@apollo/client";

/**
 * Shows why a class wasn't saved, in the alert that `showError` opens. If the start time is in the past, the
 * alert says so.
 */
export const showClassSaveError = (
  showError: (error: ErrorLike, title?: string, message?: string) => void,
  error: ErrorLike,
  title?: string,
  message?: string,
): void =>
  error.message.includes("StartTime must be in the future")
    ? showError(error, "Start time", "must be in the future")
    : showError(error, title, message);
