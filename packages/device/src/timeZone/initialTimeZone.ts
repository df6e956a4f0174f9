/**
 * Returns the phone's current time zone. Don't use `Date` for this, because it keeps the time zone in which
 * the app started.
 */
const getCurrentTimeZone = () => new Intl.DateTimeFormat().resolvedOptions().timeZone;

const initialTimeZone = getCurrentTimeZone();

export const hasTimeZoneChanged = (): boolean => getCurrentTimeZone() !== initialTimeZone;
