/*
 * Renders the hook's latitude as text, moves the user through the Redux store and compares what is
 * shown after each move.
 */
import { act, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { reduxStore } from "../../reduxStore";
import { renderWithStore } from "../../testing";
import { useGeoLocation } from ".";

const Latitude = ({ minMiles }: { minMiles: number }) => (
  <Text testID="latitude">{useGeoLocation(minMiles).latitude}</Text>
);

// With 2 miles, 38.05 is taken, being about 3.4 miles from 38. The next two are only about 1.4 and
// 1.6 miles from 38.05, so it stays.
test.each([
  [5, [38, 38, 38, 38.0725]],
  [2, [38, 38.05, 38.05, 38.05]],
])(
  "returns the first position, and another one only after a move of %p miles",
  async (minMiles, expected) => {
    const { dispatch } = await renderWithStore(<Latitude minMiles={minMiles} />);
    const latitudes = [];
    // A mile is about 0.0145 degrees of latitude.
    for (const latitude of [38, 38.05, 38.07, 38.0725]) {
      await act(() => dispatch(reduxStore.user.actions.setGeolocation({ latitude, longitude: -77 })));
      latitudes.push(screen.getByTestId("latitude").props.children);
    }
    expect(latitudes).toEqual(expected);
    await act(() => dispatch(reduxStore.logout.actions.logout()));
    // Logging out must not change the position on display.
    expect(screen.getByTestId("latitude").props.children).toBe(expected.at(-1));
  },
);
