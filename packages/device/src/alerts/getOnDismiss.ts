import type { AlertButton, AlertOptions } from "./types";

/**
 * Returns the callback for an alert that closes without a pressed button. Without an `onDismiss`, the alert's only button counts
 * as pressed, because the user had no other choice.
 */
export const getOnDismiss = (buttons?: AlertButton[], options?: AlertOptions): (() => void) | undefined =>
  options?.onDismiss ?? (buttons?.length === 1 ? buttons[0]?.onPress : undefined);
