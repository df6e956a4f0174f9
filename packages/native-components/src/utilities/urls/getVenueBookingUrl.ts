import { isWebUrl } from "@quorvale/device";

const HOST_PATTERN = /^[\p{L}\d-]+(\.[\p{L}\d-]+)+(:\d+)?([/?#]|$)/u;

/**
 * Returns the URL of a venue's own booking page, or null if the venue has none. If the stored URL has no
 * protocol, as in "www.studio.com/schedule", `https` is added.
 */
export const getVenueBookingUrl = (scheduleURL?: string | null): string | null => {
  const url = scheduleURL?.trim() ?? "";
  if (HOST_PATTERN.test(url)) return `https://${url}`;
  return isWebUrl(url) ? url : null;
};
