import dayjs from "dayjs";
import calendar from "dayjs/plugin/calendar";
import type { ClassViewer } from "./ClassPeople.operations";

dayjs.extend(calendar);

/** Returns text that says how often a member has watched the class, and when they last watched it. */
export const getViewsText = ({ views }: Pick<ClassViewer, "views">, today: number): string => {
  const [lastView] = views ?? [];
  const count = `${views?.length ?? 0} Views`;
  if (lastView?.viewedTime == null) return count;
  return `${count} • Last viewed ${dayjs.unix(lastView.viewedTime).calendar(dayjs.unix(today))}`;
};
