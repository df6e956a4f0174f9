/** Whether an address leads to a page of the web. */
export const isWebUrl = (url?: string | null): url is string => /^https?:\/\/[^/]/i.test(url ?? "");

/** Addresses also come from outside (a venue's schedule, a payout page), so nothing else is ever opened. */
export const isAllowedUrl = (url: string): boolean =>
  isWebUrl(url) || /^(sms|tel|mailto|app-settings):/i.test(url);

export const isSettingsUrl = (url: string): boolean => /^app-settings:/i.test(url);

export const assertAllowedUrl = (url: string): void => {
  if (!isAllowedUrl(url)) throw new Error("This kind of address can't be opened");
};
