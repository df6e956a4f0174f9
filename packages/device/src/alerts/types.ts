export type AlertButton = {
  text: string;
  style?: "default" | "cancel" | "destructive";
  onPress?: () => void;
};

export type AlertOptions = { cancelable?: boolean; onDismiss?: () => void };

/**
 * Shows the platform's own alert above everything else, including the app's modals. On Android, a second alert closes the first
 * one, although no button of the first was pressed. So callers that wait for a choice need an `onDismiss`. An alert with only one
 * button doesn't need it, because this button then counts as pressed.
 */
export type ShowAlert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: AlertOptions,
) => void;
