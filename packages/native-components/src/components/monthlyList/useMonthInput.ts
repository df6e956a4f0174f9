import { getMonth } from "../../utilities/times";
import { useSelectedDate } from "../monthPicker";

const PAGE_SIZE = 50;

/** What the list of the chosen month is asked for with. */
export const useMonthInput = () => ({ first: PAGE_SIZE, timeRange: getMonth(useSelectedDate()) });
