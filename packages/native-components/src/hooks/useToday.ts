import dayjs from "dayjs";
import { useTimeDependentValue } from "./useTimeDependentValue";

const getToday = (): number => dayjs().startOf("day").unix();

/** The start of the current day in Unix seconds. What is drawn with it changes by itself at midnight. */
export const useToday = (): number => useTimeDependentValue(getToday);
