import { alert, clipboard } from "@quorvale/device";

let isTelling = false;

/** Says that something was copied. A second press before the person has read so raises no second alert. */
export const showCopiedAlert = (title = "Copied to Clipboard"): void => {
  if (isTelling) return;
  isTelling = true;
  const onRead = () => {
    isTelling = false;
  };
  alert(title, undefined, [{ text: "OK", onPress: onRead }]);
};

export const generateCopy =
  ({ value }: { value: string }) =>
  async (): Promise<void> => {
    await clipboard.copy(value);
    showCopiedAlert();
  };
