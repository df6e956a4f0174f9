import { useNavigation } from "@react-navigation/native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { generateReset } from "../../utilities/navigation";
import { topPadding } from "../../utilities/safeArea";
import { NotFound } from "./NotFound";

export const NotFoundDataLayer = () => (
  <NotFound
    onLeave={generateReset({ navigation: useNavigation(), routeName: "Explore" })}
    topPadding={topPadding({ insets: useSafeAreaInsets() })}
  />
);
