import { screen } from "@testing-library/react-native";
import { renderWithStore } from "../../testing";
import { TipDetailItem } from "./TipDetailItem";

test.each([
  [{ amount: 12.5, comment: "Loved it" }, ["$12.50", "“Loved it”"]],
  [{ amount: null, comment: "" }, ["$0.00"]],
])("shows the amount and the comment of the tip %p", async (tip, texts) => {
  await renderWithStore(<TipDetailItem {...tip} user={null} />);
  expect(screen.getAllByText(/[$“]/).map(({ children }) => children.join(""))).toEqual(texts);
});
