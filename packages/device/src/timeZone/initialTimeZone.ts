/**
 * Returns the phone's current time zone. `Intl` always knows it, but `Date` keeps using the time zone in which the app started.
 */
const getCurrentTimeZone = () => new Intl.DateTimeFormat().resolvedOptions().timeZone;

const initialTimeZone = getCurrentTimeZone();

export const hasTimeZoneChanged = (): boolean => getCurrentTimeZone() !== initialTimeZone;
