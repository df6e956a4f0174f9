import { fireEvent, screen } from "@testing-library/react-native";
import { renderWithStore } from "../../testing";
import { Alert } from ".";

const leave = jest.fn();

const draw = (titleText: string) => (
  <Alert onCloseAlert={leave} onPressOK={leave} titleText={titleText} visible />
);

test("an answer counts once while the alert goes with its screen, and one to other words at once", async () => {
  jest.useFakeTimers();
  const press = () => fireEvent.press(screen.getByText("OK"));
  await renderWithStore(draw("Success!"));
  await press();
  await press();
  expect(leave).toHaveBeenCalledTimes(1);
  await screen.rerender(draw("Oops!"));
  await press();
  expect(leave).toHaveBeenCalledTimes(2);
  jest.setSystemTime(Date.now() + 1000);
  await press();
  expect(leave).toHaveBeenCalledTimes(3);
});
