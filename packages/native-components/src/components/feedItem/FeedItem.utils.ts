import { formatCount } from "@quorvale/core";
import dayjs from "dayjs";
import advancedFormat from "dayjs/plugin/advancedFormat";
import type { FeedCheckin, FeedPictures } from "./FeedItem.fragments";

dayjs.extend(advancedFormat);

const MAX_DAYS_WITHOUT_YEAR = 364;

/**
 * Formats the time of an entry, such as "Today at 3:07pm", "Mar 2nd at 9:00am" or, after a year, "Mar 2nd
 * 2021".
 */
export const formatTime = ({ createdTime }: { createdTime: number }): string => {
  const time = dayjs.unix(createdTime);
  const now = dayjs();
  if (now.diff(time, "day") > MAX_DAYS_WITHOUT_YEAR) return time.format("MMM Do YYYY");
  if (time.isSame(now, "day")) return time.format("[Today at] h:mma");
  return time.format(
    `${time.isSame(now.subtract(1, "day"), "day") ? "[Yesterday at]" : "MMM Do [at]"} h:mma`,
  );
};

export const formatDuration = ({ endTime, startTime }: { endTime: number; startTime: number }): string =>
  `${Math.trunc((endTime - startTime) / 60)} minutes`;

/** Returns a label that says who can see a visit. */
export const getPrivacyText = ({ privacy }: Pick<FeedCheckin, "privacy">): string => {
  if (privacy === "EVERYONE") return "Public";
  return privacy === "FRIENDS" ? "Friends" : "Only Me";
};

/** Returns the text after the name of the first tagged friend, such as " and 2 others". */
export const getOthersText = (taggedCount: number): string =>
  taggedCount < 2 ? "" : ` and ${formatCount(taggedCount - 1, "other")}`;

export type SliderPage = {
  /** Whether this page shows the venue's name. A press on it then opens the venue. */
  isVenue: boolean;
  uri: string | null;
};

/**
 * Returns the pages of the photo slider: the member's photo, and then the venue's photo. The last page also
 * shows the venue's name.
 */
export const getSliderPages = ({ gym, photos }: FeedPictures): SliderPage[] => {
  const [photo] = photos ?? [];
  if (!gym) return photo ? [{ isVenue: false, uri: photo }] : [];
  const [venuePhoto] = gym.backgroundImages ?? [];
  if (!photo || !venuePhoto) return [{ isVenue: true, uri: venuePhoto ?? photo ?? null }];
  return [
    { isVenue: false, uri: photo },
    { isVenue: true, uri: venuePhoto },
  ];
};
