/** Addresses also come from outside (a venue's schedule, a payout page), so nothing else is ever opened. */
const ALLOWED_ADDRESS = /^(https?:\/\/[^/]|(sms|tel|mailto|app-settings):)/i;

export const isAllowedAddress = (address: string): boolean => ALLOWED_ADDRESS.test(address);

export const isWebAddress = (address: string): boolean => /^https?:/i.test(address);

export const isSettingsAddress = (address: string): boolean => /^app-settings:/i.test(address);

export const assertAllowedAddress = (address: string): void => {
  if (!isAllowedAddress(address)) throw new Error("This kind of address can't be opened");
};
