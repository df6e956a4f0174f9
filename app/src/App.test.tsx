import { render, screen } from "@testing-library/react-native";
import { App } from "./App";

test("shows explore", async () => {
  await render(<App />);
  expect(screen.getByText("Explore")).toBeTruthy();
});
