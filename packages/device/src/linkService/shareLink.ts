import { shareSheet } from "../shareSheet";
import type { LinkShareOptions } from "./types";

export const shareLink = async (options: LinkShareOptions, url: string | undefined): Promise<void> => {
  if (!url) return;
  await shareSheet.open({
    title: options.messageHeader,
    subject: options.emailSubject,
    message: options.messageBody ? `${options.messageBody}\n${url}` : url,
  });
};
