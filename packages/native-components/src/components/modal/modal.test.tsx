import { act, fireEvent, screen } from "@testing-library/react-native";
import { use } from "react";
import { AlertContext, AlertProvider, type AlertState } from "../../context/alert";
import { renderWithStore } from "../../testing";
import { Text } from "../text";
import { Modal } from ".";

jest.unmock("../touchable/isAccidentalDoubleTap");

let openAlert: (alert: AlertState) => void;

const Screen = ({ openModals }: { openModals: string[] }) => {
  openAlert = use(AlertContext).onOpen;
  return ["payment", "tip"].map((name) => (
    <Modal aria-label={name} key={name} visible={openModals.includes(name)}>
      <Text>{name}</Text>
    </Modal>
  ));
};

const createScreen = (openModals: string[]) => (
  <AlertProvider>
    <Screen openModals={openModals} />
  </AlertProvider>
);

test("an alert appears once, replaces the previous one, and closes by its button or a press beside it", async () => {
  jest.useFakeTimers();
  await renderWithStore(createScreen(["tip"]));
  await act(() => openAlert({ isOpen: true, messageText: "Too late", titleText: "Oops!" }));
  await act(() => openAlert({ isOpen: true, titleText: "Success!" }));
  expect(screen.queryByText("Too late")).toBeNull();
  await fireEvent.press(screen.getByText("OK"));
  expect(screen.queryByText("Success!")).toBeNull();

  await act(() => openAlert({ isOpen: true, titleText: "Success!" }));
  const pressBackdrop = async () => {
    // The backdrop is hidden from screen readers, so the test can't find it by role or label.
    const [, backdrop] = screen.container.queryAll(({ props }) => props.accessibilityElementsHidden === true);
    if (backdrop) await fireEvent.press(backdrop);
  };
  // This press is ignored as an accidental double tap, because it follows the press on "OK" too quickly.
  await pressBackdrop();
  expect(screen.getByText("Success!")).toBeTruthy();
  await act(() => jest.advanceTimersByTime(400));
  await pressBackdrop();
  expect(screen.queryByText("Success!")).toBeNull();
});

test("an alert inside a modal closes with the modal; an alert on the screen stays open", async () => {
  await renderWithStore(createScreen([]));
  await act(() => openAlert({ isInModal: true, isOpen: true, titleText: "Wrong code" }));
  expect(screen.queryByText("Wrong code")).toBeNull();
  await screen.rerender(createScreen(["payment"]));
  expect(screen.getByText("Wrong code")).toBeTruthy();
  await screen.rerender(createScreen(["tip"]));
  expect(screen.queryByText("Wrong code")).toBeNull();

  // A handler may close the modal and, at the same time, open an alert on the screen behind it.
  await act(() => openAlert({ isOpen: true, titleText: "Paid" }));
  await screen.rerender(createScreen([]));
  expect(screen.getByText("Paid")).toBeTruthy();
});
