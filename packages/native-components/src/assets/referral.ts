import type { PictureSource } from "../components/picture";

/**
 * A large picture of a present. Keep it out of `assets`: the first screen loads all of `assets`, but few
 * users ever see this picture.
 */
export const referral: PictureSource = {
  paths: [
    "M22 12V20A2 2 0 0 1 20 22H4A2 2 0 0 1 2 20V12A1 1 0 0 1 1 11V8A2 2 0 0 1 3 6H6.17C6.06 5.69 6 5.35 6 5A3 3 0 0 1 9 2C10 2 10.88 2.5 11.43 3.24V3.23L12 4 12.57 3.23V3.24C13.12 2.5 14 2 15 2A3 3 0 0 1 18 5C18 5.35 17.94 5.69 17.83 6H21A2 2 0 0 1 23 8V11A1 1 0 0 1 22 12M4 20H11V12H4V20M20 20V12H13V20H20M9 4A1 1 0 0 0 8 5 1 1 0 0 0 9 6 1 1 0 0 0 10 5 1 1 0 0 0 9 4M15 4A1 1 0 0 0 14 5 1 1 0 0 0 15 6 1 1 0 0 0 16 5 1 1 0 0 0 15 4M3 8V10H11V8H3M13 8V10H21V8H13Z",
  ],
};
