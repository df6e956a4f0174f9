/** Whether an address leads to a page of the web. */
export const isWebAddress = (address?: string | null): address is string =>
  /^https?:\/\/[^/]/i.test(address ?? "");

/** Addresses also come from outside (a venue's schedule, a payout page), so nothing else is ever opened. */
export const isAllowedAddress = (address: string): boolean =>
  isWebAddress(address) || /^(sms|tel|mailto|app-settings):/i.test(address);

export const isSettingsAddress = (address: string): boolean => /^app-settings:/i.test(address);

export const assertAllowedAddress = (address: string): void => {
  if (!isAllowedAddress(address)) throw new Error("This kind of address can't be opened");
};
