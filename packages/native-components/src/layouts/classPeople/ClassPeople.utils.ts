import dayjs from "dayjs";
import calendar from "dayjs/plugin/calendar";
import type { ClassViewer } from "./ClassPeople.operations";

dayjs.extend(calendar);

/** How often a member has watched, and when last. */
export const getViewsText = ({ views }: Pick<ClassViewer, "views">, today: number): string => {
  const [last] = views ?? [];
  const count = `${views?.length ?? 0} Views`;
  if (last?.viewedTime == null) return count;
  return `${count} • Last viewed ${dayjs.unix(last.viewedTime).calendar(dayjs.unix(today))}`;
};
