import { screen } from "@testing-library/react-native";
import type { ComponentProps } from "react";
import { renderWithStore } from "../../testing";
import { ContactImage } from "../contactImage";

const photo = "https://photos.test/anna.jpg";

test.each<[ComponentProps<typeof ContactImage>, { initials?: string; uri?: string }]>([
  [{ firstname: "Anna", user: { firstname: "", photo: "" } }, {}],
  [{ lastname: "lee" }, { initials: "L" }],
  [{ photo, user: { firstname: "Anna", photo: "" } }, { uri: photo }],
  [{ photo: "https://photos.test/old.jpg", user: { photo } }, { uri: photo }],
])("shows %j as %j", async (person, { initials, uri }) => {
  await renderWithStore(<ContactImage {...person} onPress={() => {}} />);
  expect(screen.queryByText(/./)?.props.children).toBe(initials);
  expect(screen.root?.queryAll(({ type }) => type === "Image")[0]?.props.source?.uri).toBe(uri);
});
