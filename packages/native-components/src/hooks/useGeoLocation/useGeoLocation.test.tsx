import { act, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { reduxStore } from "../../reduxStore";
import { renderWithStore } from "../../testing";
import { useGeoLocation } from ".";

const Latitude = () => <Text testID="latitude">{useGeoLocation().latitude}</Text>;

test("takes the first position and moves of five miles, counted from the held one", async () => {
  const { dispatch } = await renderWithStore(<Latitude />);
  const held = [];
  // A mile is about 0.0145 degrees.
  for (const latitude of [38, 38.05, 38.07, 38.0725]) {
    await act(() => dispatch(reduxStore.user.actions.setGeolocation({ latitude, longitude: -77 })));
    held.push(screen.getByTestId("latitude").props.children);
  }
  expect(held).toEqual([38, 38, 38, 38.0725]);
  await act(() => dispatch(reduxStore.logout.actions.logout()));
  expect(screen.getByTestId("latitude").props.children).toBe(38.0725);
});
