import dayjs from "dayjs";
import { type ClassWithEndTime, isClassOver } from "../utilities/times";
import { type QueryResult, useCachedData } from "./useCachedData";
import { useTimeDependentValue } from "./useTimeDependentValue";

type ClassesData<Class> = {
  readonly classesFeed: { readonly classes: readonly Class[] | null } | null;
};

const getCurrentMinute = (): number => dayjs().startOf("minute").unix();

/**
 * Like `useCachedData`, but for a schedule of classes. Classes that are over are left out. Each class disappears within a
 * minute after it has ended.
 */
export const useUpcomingClasses = <Class extends ClassWithEndTime>(
  result: QueryResult<ClassesData<Class>>,
) => {
  const { retained, ...state } = useCachedData(result, ({ classesFeed }) => classesFeed);
  const now = useTimeDependentValue(getCurrentMinute);
  return {
    ...state,
    classes: retained && (retained.classes ?? []).filter((classInstance) => !isClassOver(classInstance, now)),
  };
};
