import { alert, clipboard } from "@quorvale/device";

export const generateCopy =
  ({ value }: { value: string }) =>
  async (): Promise<void> => {
    await clipboard.copy(value);
    alert("Copied to Clipboard");
  };
