export { MonthlyList } from "./MonthlyList";
export { MonthlyRow } from "./MonthlyRow";
export { useSelectedMonthInput } from "./useSelectedMonthInput";
