import { SCREEN_WIDTH as PLATFORM_SCREEN_WIDTH } from "../utilities/platform";
import { DEV_BASE_URLS, SCREEN_WIDTH } from ".";

jest.mock("react-native", () => ({ Dimensions: { get: () => ({ width: 1023.6, height: 800 }) } }));
jest.mock("@quorvale/device", () => ({
  platform: "web",
  settings: {
    API_URL: "http://default",
    DEVELOPER_API_URLS: "anna=https://anna.example/?a=b, , ben = https://ben.example",
  },
}));

test("only the screen width of `utilities/platform` has a maximum in browsers", () => {
  expect([SCREEN_WIDTH, PLATFORM_SCREEN_WIDTH]).toEqual([1024, 600]);
});

test("lists the developers' servers after the fixed ones", () => {
  expect(DEV_BASE_URLS.slice(2)).toEqual([
    { label: "back to default", url: "http://default" },
    { label: "anna", url: "https://anna.example/?a=b" },
    { label: "ben", url: "https://ben.example" },
  ]);
});
