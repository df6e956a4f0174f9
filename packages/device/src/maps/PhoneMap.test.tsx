import { render, screen } from "@testing-library/react-native";
import { PhoneMap } from "./PhoneMap";

jest.mock("../platform", () => ({ platform: "ios" }));
jest.mock("react-native-maps", () => ({ __esModule: true, default: "Map", Marker: "Marker" }));

test("renders the markers' images on an iPhone, whose map doesn't load them", async () => {
  const place = { latitude: 38.9, longitude: -77 };
  const markers = [{ ...place, id: 1, image: { uri: "marker.png" }, label: "Climbing Hall" }];
  await render(
    <PhoneMap initialRegion={{ ...place, latitudeDelta: 1, longitudeDelta: 1 }} markers={markers} />,
  );
  expect(JSON.stringify(screen.toJSON())).toMatch(/"type":"Image".*marker\.png/);
});
