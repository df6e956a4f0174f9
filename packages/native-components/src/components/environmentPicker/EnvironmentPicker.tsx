import { settings } from "@quorvale/device";
import { View } from "react-native";
import { useSelector, useStore } from "react-redux";
import { type RootState, switchServer } from "../../reduxStore";
import { generateReset, type Navigation } from "../../utilities/navigation";
import { SCREEN_PADDING } from "../../utilities/platform";
import { ServerChips } from "./ServerChips";

/** In builds for staff, the servers to choose from. A press leaves for a fresh first screen. */
export const EnvironmentPicker = ({ navigation }: { navigation: Navigation }) => {
  const store = useStore<RootState>();
  const baseUrl = useSelector(({ network }: RootState) => network.baseUrl);
  if (settings.SHOW_ENVIRONMENT_PICKER !== "true") return null;
  const onSwitch = (chosenUrl: string) => {
    switchServer(store, chosenUrl);
    generateReset({ navigation, routeName: "Explore" })();
  };
  return (
    <View style={{ marginBottom: SCREEN_PADDING }}>
      <ServerChips baseUrl={baseUrl} onSwitch={onSwitch} />
    </View>
  );
};
