import { useSafeAreaInsets } from "react-native-safe-area-context";
import { bottomPadding } from "../utilities/safeArea";

/**
 * Returns the padding for content at the bottom of the screen, such as a bar or the end of a list. Without
 * it, the phone's navigation bar would cover the content.
 */
export const useBottomInsetStyle = () => ({ paddingBottom: bottomPadding({ insets: useSafeAreaInsets() }) });
