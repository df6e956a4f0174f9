import dayjs from "dayjs";
import { getTownText } from "../../utilities/places";
import type { LiveStreamClass } from "./LiveStream.fragments";

/** The start as people say it: Today at 6:05pm, Sat at 9:30am, Jun 5 at 6:30pm. */
export const getTimeText = (startTime: number | null): string => {
  if (startTime == null) return "";
  const time = dayjs.unix(startTime);
  const daysFromToday = time.startOf("day").diff(dayjs().startOf("day"), "day");
  const getDay = () => {
    if (daysFromToday === 0) return "Today";
    if (daysFromToday === 1) return "Tomorrow";
    return time.format(Math.abs(daysFromToday) < 7 ? "ddd" : "MMM D");
  };
  return `${getDay()} at ${time.format("h:mma")}`;
};

export const getActivityText = ({
  activity,
  googlePlace,
}: Pick<LiveStreamClass, "activity" | "googlePlace">): string =>
  [activity?.name, getTownText(googlePlace)].filter(Boolean).join(" • ");
