import { NavigationContext, type NavigationProp, type ParamListBase } from "@react-navigation/native";
import { screen } from "@testing-library/react-native";
import { renderWithStore } from "../../testing";
import { MapViewer } from ".";

test.each([true, false])("Android only renders the map while its page is on top: %s", async (isOnTop) => {
  const navigation = { addListener: () => () => {}, isFocused: () => isOnTop };
  await renderWithStore(
    <NavigationContext value={navigation as unknown as NavigationProp<ParamListBase>}>
      <MapViewer id="park" label="Meridian Hill Park" latitude={38.9213} longitude={-77.0357} />
    </NavigationContext>,
  );
  expect(screen.queryAllByLabelText("Meridian Hill Park")).toHaveLength(isOnTop ? 1 : 0);
});
