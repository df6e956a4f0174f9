import dayjs from "dayjs";
import { type EndingClass, getIsOver } from "../../utilities/times";
import { type QueryResult, useKeptAnswer } from "../useKeptAnswer";
import { useNow } from "../useNow";

type ClassesData<Class> = {
  readonly classesFeed: { readonly classes: readonly Class[] | null } | null;
};

const getMinute = (): number => dayjs().startOf("minute").unix();

/** `useKeptAnswer` for a schedule, which shows what isn't over. A class leaves by itself within a minute after its end. */
export const useComingClasses = <Class extends EndingClass>(result: QueryResult<ClassesData<Class>>) => {
  const { answer, ...state } = useKeptAnswer(result, ({ classesFeed }) => classesFeed);
  const now = useNow(getMinute);
  return { ...state, classes: answer && (answer.classes ?? []).filter((one) => !getIsOver(one, now)) };
};
