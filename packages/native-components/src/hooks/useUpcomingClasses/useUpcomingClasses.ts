import dayjs from "dayjs";
import { type EndingClass, getIsOver } from "../../utilities/times";
import { type QueryResult, useCachedData } from "../useCachedData";
import { useNow } from "../useNow";

type ClassesData<Class> = {
  readonly classesFeed: { readonly classes: readonly Class[] | null } | null;
};

const getMinute = (): number => dayjs().startOf("minute").unix();

/** `useCachedData` for a schedule, which shows what isn't over. A class leaves by itself within a minute after its end. */
export const useUpcomingClasses = <Class extends EndingClass>(result: QueryResult<ClassesData<Class>>) => {
  const { retained, ...state } = useCachedData(result, ({ classesFeed }) => classesFeed);
  const now = useNow(getMinute);
  return { ...state, classes: retained && (retained.classes ?? []).filter((one) => !getIsOver(one, now)) };
};
