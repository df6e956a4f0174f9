import { networkState } from "./index.ts";

/** The report that an Android phone gives for a moment after the app has started. */
const mockFirstReport = { isConnected: false, isInternetReachable: false, type: "unknown" };
jest.mock("@react-native-community/netinfo", () => ({
  addEventListener: (onReport: (report: object) => void) => onReport(mockFirstReport),
}));

test("a phone that hasn't checked its network yet counts as connected", () => {
  const onReport = jest.fn();
  networkState.listen(onReport);
  expect(onReport).toHaveBeenCalledWith({ isConnected: true, isInternetReachable: null, type: "unknown" });
});
