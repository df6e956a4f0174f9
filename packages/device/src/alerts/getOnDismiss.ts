import type { AlertButton, AlertOptions } from "./types";

/** What runs when an alert closes without a press. The only button of one counts as pressed: it had no other way out. */
export const getOnDismiss = (buttons?: AlertButton[], options?: AlertOptions): (() => void) | undefined =>
  options?.onDismiss ?? (buttons?.length === 1 ? buttons[0]?.onPress : undefined);
