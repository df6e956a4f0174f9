import { configureStore } from "@reduxjs/toolkit";
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Provider } from "react-redux";
import { reduxStore } from "../../reduxStore";
import { ChoiceChips } from ".";

const store = configureStore({ reducer: { user: reduxStore.user.reducer } });

test("offers only choices that have a value, and reports that of the pressed one", async () => {
  jest.useFakeTimers();
  const onChange = jest.fn();
  const choices = [
    { id: null, label: "No server" },
    { id: "", label: "Empty server" },
    { id: "https://api.test", isSelected: true, label: "Production" },
    { id: "https://staging.test", isDisabled: true, label: "Staging" },
    { id: 0, label: "Zero" },
  ];
  await render(
    <Provider store={store}>
      <ChoiceChips choices={choices} onChange={onChange} />
    </Provider>,
  );
  expect(screen.getAllByRole("button")).toHaveLength(3);
  expect(screen.getByRole("button", { selected: true })).toHaveTextContent("Production");
  for (const label of ["Staging", "Zero", "Production"]) await fireEvent.press(screen.getByText(label));
  expect(onChange.mock.calls).toEqual([[0], ["https://api.test"]]);
});
