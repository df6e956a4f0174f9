/** `Intl` knows the phone's time zone at present, while `Date` keeps the one that the app has started in. */
const readTimeZone = () => new Intl.DateTimeFormat().resolvedOptions().timeZone;

const initialTimeZone = readTimeZone();

export const hasTimeZoneChanged = (): boolean => readTimeZone() !== initialTimeZone;
