import { fireEvent, screen } from "@testing-library/react-native";
import { renderWithStore } from "../../testing";
import { ChoiceChips } from ".";

test("shows only choices that have a value, and reports the value of the pressed one", async () => {
  jest.useFakeTimers();
  const onChange = jest.fn();
  const choices = [
    { id: null, label: "No server" },
    { id: "", label: "Empty server" },
    { id: "https://api.test", isSelected: true, label: "Production" },
    { id: "https://staging.test", isDisabled: true, label: "Staging" },
    { id: 0, label: "Zero" },
  ];
  await renderWithStore(<ChoiceChips choices={choices} onChange={onChange} />);
  expect(screen.getAllByRole("button")).toHaveLength(3);
  expect(screen.getByRole("button", { selected: true })).toHaveTextContent("Production");
  for (const label of ["Staging", "Zero", "Production"]) await fireEvent.press(screen.getByText(label));
  expect(onChange.mock.calls).toEqual([[0], ["https://api.test"]]);
});
