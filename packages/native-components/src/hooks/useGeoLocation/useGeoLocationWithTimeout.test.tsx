/*
 * Shows either "locating" or the latitude, and lets the position reach the store `delay`
 * milliseconds after rendering. The fake clock is read at 40 ms, before the position or the
 * timeout, and at 200 ms, when the timeout is due.
 */
import { phone } from "@quorvale/device/src/simulator/phone";
import { act, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { reduxStore } from "../../reduxStore";
import { renderWithStore } from "../../testing";
import { useGeoLocationWithTimeout } from ".";

const Place = () => {
  const { isLocating, latitude } = useGeoLocationWithTimeout();
  return <Text testID="place">{isLocating ? "locating" : latitude}</Text>;
};

// With a delay of 5000 the second reading is null because the wait ended without a position. For
// "ask" the permission check ends it, so even the first reading is null.
test.each([
  ["waits for the position if the permission is granted", "granted", 50, ["locating", 38]],
  ["stops waiting after a moment", "granted", 5000, ["locating", null]],
  ["doesn't wait if the permission isn't granted yet", "ask", 5000, [null, null]],
] as const)("%s", async (_, permission, delay, expected) => {
  jest.useFakeTimers();
  phone.state.permissions = { location: permission };
  const { dispatch } = await renderWithStore(<Place />);
  const position = { latitude: 38, longitude: -77 };
  setTimeout(() => dispatch(reduxStore.user.actions.setGeolocation(position)), delay);
  const seen = [];
  for (const wait of [40, 160]) {
    await act(() => jest.advanceTimersByTime(wait));
    seen.push(screen.getByTestId("place").props.children);
  }
  expect(seen).toEqual(expected);
});
