import { getDayText } from "@quorvale/core/src/days";

type Class = { readonly startTime: number | null };
export type TimeSection<Row> = { title: string; data: Row[] };

/** Groups classes under the titles that `getTitle` returns for their start times. Keeps the order of the classes. */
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

/** Groups classes by day. `format` is the date format for days after tomorrow. */
export const getDaySections = <Row extends Class>(classes: readonly Row[], today: number, format: string) =>
  getTimeSections(classes, (startTime) => getDayText(startTime, today, format));
