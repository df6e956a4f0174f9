import { withTheme } from "../../hooks/withTheme";
import { InfoScreenView } from "./InfoScreen";

export const InfoScreen = withTheme(InfoScreenView);
