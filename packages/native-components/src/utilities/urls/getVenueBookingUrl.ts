import { isWebUrl } from "@quorvale/device";

const HOST_PATTERN = /^[\p{L}\d-]+(\.[\p{L}\d-]+)+(:\d+)?([/?#]|$)/u;

/**
 * Returns the URL of the page on which a venue takes bookings itself, or null if it has none. If the stored URL has no
 * protocol, as in "www.studio.com/schedule", `https` is added.
 */
export const getVenueBookingUrl = (scheduleURL?: string | null): string | null => {
  const url = scheduleURL?.trim() ?? "";
  if (HOST_PATTERN.test(url)) return `https://${url}`;
  return isWebUrl(url) ? url : null;
};
