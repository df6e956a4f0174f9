export type AlertButton = {
  text: string;
  style?: "default" | "cancel" | "destructive";
  onPress?: () => void;
};

export type AlertOptions = { cancelable?: boolean; onDismiss?: () => void };

/**
 * Shows the platform's own alert above everything else, including modals. On Android, a second alert closes the first one,
 * although the user hasn't pressed a button. So pass `onDismiss` if you wait for a choice. This isn't necessary if the alert has
 * only one button, because that button then counts as pressed.
 */
export type ShowAlert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: AlertOptions,
) => void;
