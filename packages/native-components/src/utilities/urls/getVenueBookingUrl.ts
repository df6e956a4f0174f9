import { isWebUrl } from "@quorvale/device";

const HOST_PATTERN = /^[\p{L}\d-]+(\.[\p{L}\d-]+)+(:\d+)?([/?#]|$)/u;

/** Where a venue takes bookings itself, if it does. Some addresses are stored as people write them: "www.studio.com/schedule". */
export const getVenueBookingUrl = (scheduleURL?: string | null): string | null => {
  const url = scheduleURL?.trim() ?? "";
  if (HOST_PATTERN.test(url)) return `https://${url}`;
  return isWebUrl(url) ? url : null;
};
