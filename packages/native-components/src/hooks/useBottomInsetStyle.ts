import { useSafeAreaInsets } from "react-native-safe-area-context";
import { bottomPadding } from "../utilities/safeArea";

/** For the end of a list, or a bar, at the foot of the screen: the phone's own bar would cover it. */
export const useBottomInsetStyle = () => ({ paddingBottom: bottomPadding({ insets: useSafeAreaInsets() }) });
