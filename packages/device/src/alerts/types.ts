export type AlertButton = {
  text: string;
  style?: "default" | "cancel" | "destructive";
  onPress?: () => void;
};

export type AlertOptions = { cancelable?: boolean; onDismiss?: () => void };

/**
 * Shows the platform's own alert above everything else, including the app's modals. On Android, a second alert closes the first
 * one without a press on any of its buttons. So callers that wait for a choice have to pass `onDismiss`. An alert with only one
 * button doesn't need `onDismiss`, because its button then counts as pressed.
 */
export type ShowAlert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: AlertOptions,
) => void;
