import { getVenueBookingUrl } from "./getVenueBookingUrl";

test.each([
  [" https://studio.test/classes ", "https://studio.test/classes"],
  ["www.studio.test/classes", "https://www.studio.test/classes"],
  ["studio.test:8080?day=1", "https://studio.test:8080?day=1"],
  ["javascript:alert(document.domain)", null],
  ["ann@studio.test", null],
  ["Ask at the desk", null],
  [" ", null],
  [null, null],
])("a booking page that is stored as %p has the URL %p", (scheduleURL, site) => {
  expect(getVenueBookingUrl(scheduleURL)).toBe(site);
});
