import type { Navigation } from "../../utilities/navigation";
import { ToggleFilter } from "./ToggleFilter";

const navigation: Navigation = { dispatch: () => {}, getState: () => undefined };

const options = {
  hasOptions: true,
  navigation,
  onPressOptions: () => {},
  paramsKey: "isDistanceOn" as const,
};

export const states = {
  off: <ToggleFilter isOn={false} navigation={navigation} paramsKey="isFavorite" title="Favorites" />,
  on: <ToggleFilter isOn navigation={navigation} paramsKey="isFavorite" title="Favorites" />,
  "off, with options": <ToggleFilter {...options} isOn={false} title="Any Distance" />,
  "on, with options": <ToggleFilter {...options} isOn title="10 Miles" />,
};
