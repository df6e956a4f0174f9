import { getDayText } from "@quorvale/core/src/days";

type Class = { readonly startTime: number | null };
export type TimeSection<Row> = { title: string; data: Row[] };

/**
 * Divides a list of classes into sections. `getTitle` returns the section's title for the start time of a
 * class. The classes stay in the same order.
 */
export const getTimeSections = <Row extends Class>(
  classes: readonly Row[],
  getTitle: (startTime: number) => string,
): TimeSection<Row>[] => {
  const sections: TimeSection<Row>[] = [];
  for (const row of classes) {
    const title = getTitle(row.startTime ?? 0);
    const last = sections.at(-1);
    if (last?.title === title) last.data.push(row);
    else sections.push({ data: [row], title });
  }
  return sections;
};

/**
 * Divides a list of classes into one section per day. The titles are "Today", "Tomorrow", and then dates in
 * the given `format`.
 */
export const getDaySections = <Row extends Class>(classes: readonly Row[], today: number, format: string) =>
  getTimeSections(classes, (startTime) => getDayText(startTime, today, format));
