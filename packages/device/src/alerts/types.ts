export type AlertButton = {
  text: string;
  style?: "default" | "cancel" | "destructive";
  onPress?: () => void;
};

export type AlertOptions = { cancelable?: boolean; onDismiss?: () => void };

/**
 * Shows the platform's own alert above everything else, including the app's modals. On Android, the next alert closes it without
 * a pressed button, so callers that wait for a choice need an `onDismiss`. Without `onDismiss`, an alert's only button then
 * counts as pressed.
 */
export type ShowAlert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: AlertOptions,
) => void;
