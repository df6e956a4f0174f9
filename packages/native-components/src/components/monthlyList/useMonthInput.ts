import { getMonth } from "../../utilities/times";
import { useSelectedDate } from "../monthPicker";

/** What the list of the chosen month is asked for with. */
export const useMonthInput = () => ({ timeRange: getMonth(useSelectedDate()) });
