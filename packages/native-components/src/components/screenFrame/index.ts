import { withTheme } from "../../hooks/withTheme";
import { ScreenFrameView } from "./ScreenFrame";

export const ScreenFrame = withTheme(ScreenFrameView);
