import { getDayText } from "@quorvale/core/src/days";

export type DaySection<Row> = { title: string; data: Row[] };

/** Classes by their days, in the server's order. Days after tomorrow are written in the given format. */
export const getDaySections = <Row extends { readonly startTime: number | null }>(
  classes: readonly Row[],
  today: number,
  format: string,
): DaySection<Row>[] => {
  const sections: DaySection<Row>[] = [];
  for (const row of classes) {
    const title = getDayText(row.startTime ?? 0, today, format);
    const last = sections.at(-1);
    if (last?.title === title) last.data.push(row);
    else sections.push({ data: [row], title });
  }
  return sections;
};
