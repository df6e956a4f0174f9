import dayjs from "dayjs";
import { useTimeDependentValue } from "./useTimeDependentValue";

const getToday = (): number => dayjs().startOf("day").unix();

/** Returns the start of the current day in Unix seconds. Re-renders the component at midnight. */
export const useToday = (): number => useTimeDependentValue(getToday);
