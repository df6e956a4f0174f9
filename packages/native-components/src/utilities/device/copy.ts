import { alert, clipboard } from "@quorvale/device";

let isAlertOpen = false;

/**
 * Tells the user that something was copied. Does nothing while an earlier alert of this kind is still open.
 */
export const showCopiedAlert = (title = "Copied to Clipboard"): void => {
  if (isAlertOpen) return;
  isAlertOpen = true;
  const onPressOk = () => {
    isAlertOpen = false;
  };
  alert(title, undefined, [{ text: "OK", onPress: onPressOk }]);
};

export const generateCopy =
  ({ value }: { value: string }) =>
  async (): Promise<void> => {
    await clipboard.copy(value);
    showCopiedAlert();
  };
