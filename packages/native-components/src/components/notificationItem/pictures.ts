import { colors } from "@quorvale/colors";
import { assets } from "../../assets";
import { thumb } from "../../assets/thumb";
import { icons } from "../icon/icons";
import type { PictureSource } from "../picture";

const blue = colors.blue[900];
const pink = colors.pink[600];
const yellow = colors.yellow[600];

/** The icons of the notifications. Those without a color get the text color. */
export const pictures = {
  calendar4: { ...icons.calendar },
  cancel: { ...icons.calendarRemove, color: colors.red[500] },
  comment2: {
    color: blue,
    paths: [
      "M9 22A1 1 0 0 1 8 21V18H4A2 2 0 0 1 2 16V4C2 2.89 2.9 2 4 2H20A2 2 0 0 1 22 4V16A2 2 0 0 1 20 18H13.9L10.2 21.71C10 21.9 9.75 22 9.5 22H9Z",
    ],
  },
  friend: { ...icons.person, color: blue },
  friendAttending: { ...icons.calendarCheck, color: blue },
  groupInvite: { ...icons.people, color: blue },
  highFive: { ...thumb, color: yellow },
  join: { ...assets.join, color: pink },
  messageBlue: assets.message,
  myVideos: {
    color: blue,
    paths: [
      "M17 10.5V7A1 1 0 0 0 16 6H4A1 1 0 0 0 3 7V17A1 1 0 0 0 4 18H16A1 1 0 0 0 17 17V13.5L21 17.5V6.5L17 10.5Z",
    ],
  },
  reportedPost: { color: colors.red[500], paths: ["M14.4 6L14 4H5V21H7V14H12.6L13 16H20V6H14.4Z"] },
  reviewStar: { ...icons.star, color: yellow },
  share4: { ...icons.share, color: blue },
  tag: {
    color: blue,
    paths: [
      "M5.5 7A1.5 1.5 0 0 1 4 5.5 1.5 1.5 0 0 1 5.5 4 1.5 1.5 0 0 1 7 5.5 1.5 1.5 0 0 1 5.5 7M21.41 11.58L12.41 2.58C12.05 2.22 11.55 2 11 2H4C2.89 2 2 2.89 2 4V11C2 11.55 2.22 12.05 2.59 12.41L11.58 21.41C11.95 21.77 12.45 22 13 22 13.55 22 14.05 21.77 14.41 21.41L21.41 14.41C21.78 14.05 22 13.55 22 13 22 12.44 21.77 11.94 21.41 11.58Z",
    ],
  },
  tick: { ...assets.tick, color: blue },
} as const satisfies Record<string, PictureSource>;
