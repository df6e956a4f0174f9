import { withTheme } from "../../hooks/withTheme";
import { ChoiceRowView } from "./ChoiceRow";

export const ChoiceRow = withTheme(ChoiceRowView);
