import { getDayText } from "@quorvale/core/src/days";
import dayjs from "dayjs";
import type { VariablesOf } from "../../../graphql";
import type { scheduledClassesQuery } from "./ScheduledClassesDataLayer";

type FeedInput = VariablesOf<typeof scheduledClassesQuery>["input"];

/** What is booked from the current hour on, so that a class that has just begun is still there. */
export const getScheduledInput = ({
  latitude,
  longitude,
  now,
}: {
  latitude: number | null;
  longitude: number | null;
  now: number;
}): FeedInput => ({
  includeCancelled: true,
  includeFormats: ["LIVE_STREAM", "IN_PERSON"],
  includeFreeGyms: true,
  lat: latitude,
  long: longitude,
  onlyMySchedule: true,
  startTimeRange: {
    end: dayjs.unix(now).add(8, "day").unix(),
    start: dayjs.unix(now).startOf("hour").unix(),
  },
});

export type Section<Row> = { title: string; data: Row[] };

/** The classes by days, in the server's order. */
export const getSections = <Row extends { readonly startTime: number | null }>(
  classes: readonly Row[],
  today: number,
): Section<Row>[] => {
  const sections: Section<Row>[] = [];
  for (const row of classes) {
    const title = getDayText(row.startTime ?? 0, today, "dddd");
    const last = sections.at(-1);
    if (last?.title === title) last.data.push(row);
    else sections.push({ data: [row], title });
  }
  return sections;
};
