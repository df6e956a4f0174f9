import { getDayText } from "@quorvale/core/src/days";
import dayjs from "dayjs";
import { getCityDistanceText } from "../../utilities/places";
import type { LiveStreamClass } from "./LiveStream.fragments";

/** Formats a time as "Today at 6:05pm", "Sat at 9:30am" or "Jun 5 at 6:30pm". */
export const getStartTimeText = (startTime: number | null): string => {
  if (startTime == null) return "";
  const time = dayjs.unix(startTime);
  const now = dayjs();
  const isNear = Math.abs(time.startOf("day").diff(now.startOf("day"), "day")) < 7;
  return `${getDayText(startTime, now.unix(), isNear ? "ddd" : "MMM D")} at ${time.format("h:mma")}`;
};

export const getActivityAndCityText = ({
  activity,
  googlePlace,
}: Pick<LiveStreamClass, "activity" | "googlePlace">): string =>
  [activity?.name, getCityDistanceText(googlePlace)].filter(Boolean).join(" • ");
