import { withTheme } from "../../hooks/withTheme";
import { SeekbarView } from "./Seekbar";

export const Seekbar = withTheme(SeekbarView);
