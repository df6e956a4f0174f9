import { withTheme } from "../../hooks/withTheme";
import { BottomSheetView } from "./BottomSheet";

/** Slides in from the bottom, over a screen that stays in sight behind it. */
export const BottomSheet = withTheme(BottomSheetView);
