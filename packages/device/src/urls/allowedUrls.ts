/** Returns whether the URL belongs to a web page. */
export const isWebUrl = (url?: string | null): url is string => /^https?:\/\/[^/]/i.test(url ?? "");

/**
 * Returns whether the app may open the URL. Some URLs come from outside, such as that of a venue's schedule.
 * So only web pages, text messages, calls, e-mails and the phone's settings are allowed.
 */
export const isAllowedUrl = (url: string): boolean =>
  isWebUrl(url) || /^(sms|tel|mailto|app-settings):/i.test(url);

export const isSettingsUrl = (url: string): boolean => /^app-settings:/i.test(url);

export const assertAllowedUrl = (url: string): void => {
  if (!isAllowedUrl(url)) throw new Error("This kind of URL can't be opened");
};
