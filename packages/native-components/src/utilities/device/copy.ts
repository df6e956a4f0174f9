import { alert, clipboard } from "@quorvale/device";

let isAlertOpen = false;

/** Says that something was copied. A second press before the person has read so raises no second alert. */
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
