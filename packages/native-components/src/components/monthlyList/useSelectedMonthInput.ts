import { getMonthRange } from "../../utilities/times";
import { useSelectedDate } from "../monthPicker";

/** Returns the query input that limits a list to the month selected on this screen. */
export const useSelectedMonthInput = () => ({ timeRange: getMonthRange(useSelectedDate()) });
