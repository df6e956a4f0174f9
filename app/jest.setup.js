globalThis.quorvaleSettings = {
  API_URL: "http://sandbox.test",
  PRODUCTION_API_URL: "http://production.test",
  isPhoneSimulated: true,
  platform: "android",
};

jest.mock("@react-native-async-storage/async-storage", () =>
  jest.requireActual("@react-native-async-storage/async-storage/jest/async-storage-mock"),
);

// Turns off the filter for double taps. The testing library presses controls without a pause, which looks
// like double taps.
jest.mock("@quorvale/native-components/src/components/touchable/isAccidentalDoubleTap", () => ({
  isAccidentalDoubleTap: () => false,
}));
