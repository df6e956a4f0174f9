import dayjs from "dayjs";
import { type ClassWithEndTime, isClassOver } from "../utilities/times";
import { type QueryResult, useCachedData } from "./useCachedData";
import { useTimeDependentValue } from "./useTimeDependentValue";

type ClassesData<Class> = {
  readonly classesFeed: { readonly classes: readonly Class[] | null } | null;
};

const getCurrentMinute = (): number => dayjs().startOf("minute").unix();

/**
 * Like `useCachedData`, but for a schedule of classes. Leaves out classes that are over. Each class
 * disappears within a minute after its end.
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
