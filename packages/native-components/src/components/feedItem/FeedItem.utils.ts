import { formatCount } from "@quorvale/core";
import dayjs from "dayjs";
import advancedFormat from "dayjs/plugin/advancedFormat";
import type { FeedCheckin, FeedPictures } from "./FeedItem.fragments";

dayjs.extend(advancedFormat);

const MAX_DAYS_WITHOUT_YEAR = 364;

/** "Today at 3:07pm", "Mar 2nd at 9:00am", or after a year "Mar 2nd 2021". */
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

/** For whom a visit is to be seen. */
export const getPrivacyText = ({ privacy }: Pick<FeedCheckin, "privacy">): string => {
  if (privacy === "EVERYONE") return "Public";
  return privacy === "FRIENDS" ? "Friends" : "Only Me";
};

/** Stands after the name of the first friend who came along. */
export const getOthersText = (taggedCount: number): string =>
  taggedCount < 2 ? "" : ` and ${formatCount(taggedCount - 1, "other")}`;

export type SliderPage = {
  /** The venue is named on it, and opens with a press. */
  isVenue: boolean;
  uri: string | null;
};

/** The member's photo and that of the venue, which is named on the last page. */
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
