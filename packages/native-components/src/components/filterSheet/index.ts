import { withTheme } from "../../hooks/withTheme";
import { FilterSheetView } from "./FilterSheet";

export { ApplyButton } from "./ApplyButton";

export const FilterSheet = withTheme(FilterSheetView);
