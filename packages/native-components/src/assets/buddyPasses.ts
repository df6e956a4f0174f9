import type { PictureSource } from "../components/picture";

/**
 * Keep these pictures out of `assets`. The first screen loads all of `assets`, but few users ever see a buddy
 * pass.
 */
const TICKET =
  "M20 12A2 2 0 0 0 22 14V18A2 2 0 0 1 20 20H4A2 2 0 0 1 2 18V14C3.11 14 4 13.1 4 12A2 2 0 0 0 2 10V6A2 2 0 0 1 4 4H20A2 2 0 0 1 22 6V10A2 2 0 0 0 20 12";

/** The icon of a buddy pass. */
export const buddyIcon: PictureSource = {
  paths: [
    `${TICKET}M16.5 16.25C16.5 14.75 13.5 14 12 14 10.5 14 7.5 14.75 7.5 16.25V17H16.5V16.25M12 12.25C13.24 12.25 14.25 11.24 14.25 10 14.25 8.76 13.24 7.75 12 7.75 10.76 7.75 9.75 8.76 9.75 10 9.75 11.24 10.76 12.25 12 12.25Z`,
  ],
};

/** A larger picture of a buddy pass, which shows the member and the friend. */
export const buddyImg: PictureSource = {
  paths: [
    `${TICKET}M11.5 16.2C11.5 14 10.4 12.7 8.8 12.7 7.2 12.7 6.1 14 6.1 16.2ZM8.8 11.7A1.8 1.8 0 0 0 8.8 8.1 1.8 1.8 0 0 0 8.8 11.7ZM17.9 16.2C17.9 14 16.8 12.7 15.2 12.7 13.6 12.7 12.5 14 12.5 16.2ZM15.2 11.7A1.8 1.8 0 0 0 15.2 8.1 1.8 1.8 0 0 0 15.2 11.7Z`,
  ],
};
