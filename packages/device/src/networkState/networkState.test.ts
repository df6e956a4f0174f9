import { networkState } from "./index.ts";

/** The first report of an Android phone, for a moment after the app has started. */
const mockFirst = { isConnected: false, isInternetReachable: false, type: "unknown" };
jest.mock("@react-native-community/netinfo", () => ({
  addEventListener: (onReport: (report: object) => void) => onReport(mockFirst),
}));

test("a phone that hasn't looked yet isn't taken for one without a connection", () => {
  const onReport = jest.fn();
  networkState.listen(onReport);
  expect(onReport).toHaveBeenCalledWith({ isConnected: true, isInternetReachable: null, type: "unknown" });
});
