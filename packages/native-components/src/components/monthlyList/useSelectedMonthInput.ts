import { getMonthRange } from "../../utilities/times";
import { useSelectedDate } from "../monthPicker";

/** Returns the query input for the list of the selected month. */
export const useSelectedMonthInput = () => ({ timeRange: getMonthRange(useSelectedDate()) });
