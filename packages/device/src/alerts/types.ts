export type AlertButton = {
  text: string;
  style?: "default" | "cancel" | "destructive";
  onPress?: () => void;
};

export type AlertOptions = { cancelable?: boolean; onDismiss?: () => void };

/**
 * Shows the platform's own alert above everything else, including modals.
 *
 * On Android, a second alert closes the first one, even though the user hasn't pressed a button. The first
 * alert then calls `onDismiss`. So pass this function if you wait for the user's choice. An alert with only
 * one button doesn't need `onDismiss`, because its button then counts as pressed.
 */
export type ShowAlert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: AlertOptions,
) => void;
