import { screen } from "@testing-library/react-native";
import { renderWithStore } from "../../testing";
import { Picture } from ".";

test("a picture from the server has the text color, unless it gets another or keeps its own", async () => {
  const logo = { height: 24, source: { uri: "https://example.com/logo.png" }, width: 24 };
  await renderWithStore(
    <>
      <Picture {...logo} />
      <Picture {...logo} color="#FF0000" />
      <Picture {...logo} shouldTint={false} />
    </>,
  );
  const images = screen.container.queryAll(({ type }) => type === "Image");
  expect(images.map(({ props }) => props.style.tintColor)).toEqual(["#303030", "#FF0000", undefined]);
});
