/*
 * Draws the map icon in the header and turns a press into a Redux action. The button renders no
 * map itself: `openMap` changes the shared Explore state, and the map's loader reacts to that.
 */
import { useDispatch } from "react-redux";
import { Icon } from "../../../components/icon";
import { Touchable } from "../../../components/touchable";
import { useLocationGate } from "../../../hooks/useLocationGate";
import { useTheme } from "../../../hooks/useTheme";
import { reduxStore } from "../../../reduxStore";
import { getThemeColor } from "../../../utilities/theme";
import { stylesheets } from "./ExploreHeader.styles";

/** Opens the map of the venues. */
export const MapButton = () => {
  const theme = useTheme();
  const dispatch = useDispatch();
  // The dispatch is handed over as a callback, so it runs when the gate calls it and not directly
  // on the press.
  const requireLocation = useLocationGate();
  return (
    <Touchable
      aria-label="Map"
      hitSlop={7}
      onPress={() => requireLocation(() => dispatch(reduxStore.explore.actions.openMap()))}
      style={stylesheets.main.map}
    >
      <Icon color={getThemeColor({ key: "text", theme })} height={30} name="map" width={30} />
    </Touchable>
  );
};
