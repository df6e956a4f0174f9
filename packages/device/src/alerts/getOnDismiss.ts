import type { AlertButton, AlertOptions } from "./types";

/**
 * Returns the callback for an alert that is dismissed without pressing a button. If there is no `onDismiss` and only one button,
 * this button counts as pressed, because the user had no other choice.
 */
export const getOnDismiss = (buttons?: AlertButton[], options?: AlertOptions): (() => void) | undefined =>
  options?.onDismiss ?? (buttons?.length === 1 ? buttons[0]?.onPress : undefined);
