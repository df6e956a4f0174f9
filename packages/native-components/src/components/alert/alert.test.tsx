import { fireEvent, screen } from "@testing-library/react-native";
import { renderWithStore } from "../../testing";
import { Alert } from ".";

const onClose = jest.fn();

const createAlert = (titleText: string) => (
  <Alert onCloseAlert={onClose} onPressOK={onClose} titleText={titleText} visible />
);

test("an alert ignores a second press within a second, unless its text has changed", async () => {
  jest.useFakeTimers();
  const press = () => fireEvent.press(screen.getByText("OK"));
  await renderWithStore(createAlert("Success!"));
  await press();
  await press();
  expect(onClose).toHaveBeenCalledTimes(1);
  await screen.rerender(createAlert("Oops!"));
  await press();
  expect(onClose).toHaveBeenCalledTimes(2);
  jest.setSystemTime(Date.now() + 1000);
  await press();
  expect(onClose).toHaveBeenCalledTimes(3);
});
