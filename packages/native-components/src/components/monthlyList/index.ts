export { MonthlyList } from "./MonthlyList";
export { MonthlyRow } from "./MonthlyRow";
export { useMonthInput } from "./useMonthInput";
