import { withTheme } from "../../hooks/withTheme";
import { TickRowView } from "./TickRow";

export const TickRow = withTheme(TickRowView);
