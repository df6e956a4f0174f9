import { isWebUrl } from "@quorvale/device";

const HOST_PATTERN = /^[\p{L}\d-]+(\.[\p{L}\d-]+)+(:\d+)?([/?#]|$)/u;

/**
 * Returns the page on which a venue takes bookings itself, or null if there is none. Some URLs are stored without their
 * protocol, as in "www.studio.com/schedule".
 */
export const getVenueBookingUrl = (scheduleURL?: string | null): string | null => {
  const url = scheduleURL?.trim() ?? "";
  if (HOST_PATTERN.test(url)) return `https://${url}`;
  return isWebUrl(url) ? url : null;
};
