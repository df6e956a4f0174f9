import { getMonthRange } from "../../utilities/times";
import { useSelectedDate } from "../monthPicker";

/** What the list of the chosen month is asked for with. */
export const useSelectedMonthInput = () => ({ timeRange: getMonthRange(useSelectedDate()) });
