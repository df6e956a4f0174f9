/** Whether an address leads to a page of the web. */
export const isWebUrl = (address?: string | null): address is string =>
  /^https?:\/\/[^/]/i.test(address ?? "");

/** Addresses also come from outside (a venue's schedule, a payout page), so nothing else is ever opened. */
export const isAllowedUrl = (address: string): boolean =>
  isWebUrl(address) || /^(sms|tel|mailto|app-settings):/i.test(address);

export const isSettingsUrl = (address: string): boolean => /^app-settings:/i.test(address);

export const assertAllowedUrl = (address: string): void => {
  if (!isAllowedUrl(address)) throw new Error("This kind of address can't be opened");
};
