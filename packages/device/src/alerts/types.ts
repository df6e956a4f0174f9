export type AlertButton = {
  text: string;
  style?: "default" | "cancel" | "destructive";
  onPress?: () => void;
};

export type AlertOptions = { cancelable?: boolean; onDismiss?: () => void };

/**
 * The platform's own alert: it stands above everything, the app's own windows included. On Android the next one closes it, so
 * that whoever waits for an answer needs an `onDismiss`. The only button of an alert then counts as pressed.
 */
export type ShowAlert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: AlertOptions,
) => void;
