import type { AlertButton, AlertOptions } from "./types";

/**
 * Returns the function to call when an alert closes without a press on any button. By default, the alert's
 * button counts as pressed if there is only one.
 */
export const getOnDismiss = (buttons?: AlertButton[], options?: AlertOptions): (() => void) | undefined =>
  options?.onDismiss ?? (buttons?.length === 1 ? buttons[0]?.onPress : undefined);
