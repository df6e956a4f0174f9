/** `Intl` knows the phone's time zone at present, while `Date` keeps the one that the app has started in. */
const getCurrentTimeZone = () => new Intl.DateTimeFormat().resolvedOptions().timeZone;

const initialTimeZone = getCurrentTimeZone();

export const hasTimeZoneChanged = (): boolean => getCurrentTimeZone() !== initialTimeZone;
