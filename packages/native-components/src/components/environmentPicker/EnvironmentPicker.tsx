import { settings } from "@quorvale/device";
import { View } from "react-native";
import { useSelector, useStore } from "react-redux";
import { type RootState, switchServer } from "../../reduxStore";
import { type Navigation, resetTo } from "../../utilities/navigation";
import { SCREEN_PADDING } from "../../utilities/platform";
import { ServerChips } from "./ServerChips";

/**
 * Lets staff switch between servers. Only shown in builds with `SHOW_ENVIRONMENT_PICKER`. A press resets the
 * navigation to the first screen.
 */
export const EnvironmentPicker = ({ navigation }: { navigation: Navigation }) => {
  const store = useStore<RootState>();
  const baseUrl = useSelector(({ network }: RootState) => network.baseUrl);
  if (settings.SHOW_ENVIRONMENT_PICKER !== "true") return null;
  const onSwitch = (chosenUrl: string) => {
    switchServer(store, chosenUrl);
    resetTo({ navigation, routeName: "Explore" });
  };
  return (
    <View style={{ marginBottom: SCREEN_PADDING }}>
      <ServerChips baseUrl={baseUrl} onSwitch={onSwitch} />
    </View>
  );
};
