globalThis.quorvaleSettings = {
  API_URL: "http://sandbox.test",
  PRODUCTION_API_URL: "http://production.test",
  isPhoneSimulated: true,
  platform: "android",
};

jest.mock("@react-native-async-storage/async-storage", () =>
  jest.requireActual("@react-native-async-storage/async-storage/jest/async-storage-mock"),
);

// The testing library presses all controls at the same position and without a pause. The app would ignore such presses as
// accidental double taps.
jest.mock("@quorvale/native-components/src/components/touchable/isAccidentalDoubleTap", () => ({
  isAccidentalDoubleTap: () => false,
}));
