/*
 * Tests when a changed time zone restarts the app, using a simulated phone and fake timers. Small
 * components each start and finish one kind of pending work with "Begin" and "End", so that a
 * single test body serves them all. `leaveAndReturn` plays a trip to the background and returns
 * the total number of restarts, so the expected values within a test add up.
 */
import { FullScreenModal } from "@quorvale/device";
import { phone } from "@quorvale/device/src/simulator/phone";
import { TextInput } from "@quorvale/native-components/src/components/textInput";
import { useEditForm } from "@quorvale/native-components/src/hooks/useEditForm";
import { useExclusiveAction } from "@quorvale/native-components/src/hooks/useExclusiveAction";
import { renderWithStore } from "@quorvale/native-components/src/testing";
import { navigationRef } from "@quorvale/native-components/src/utilities/navigation";
import { act, fireEvent, screen } from "@testing-library/react-native";
import { useRef, useState } from "react";
import { AppState, type AppStateStatus, Text } from "react-native";
import { RestartOnTimeZoneChange } from ".";

/** `usePreventLeaving` only works within a screen. These tests render forms without one. */
jest.mock("@quorvale/native-components/src/hooks/usePreventLeaving", () => ({ usePreventLeaving: () => {} }));

/**
 * "Begin" enters the text through `TextInput` instead of calling `setText`, so that the input
 * handles it like typing.
 */
const Comment = () => {
  const [text, setText] = useState("");
  return (
    <>
      <TextInput onChangeText={setText} placeholder="Comment" value={text} />
      <Text onPress={() => fireEvent.changeText(screen.getByPlaceholderText("Comment"), "Hi")}>Begin</Text>
      <Text onPress={() => setText("")}>End</Text>
    </>
  );
};

const Payment = () => {
  // Does nothing until "Begin" stores the resolver of the running payment. The promise then stays
  // pending until "End" calls it.
  const resolvePayment = useRef(() => {});
  const [pay] = useExclusiveAction(
    () =>
      new Promise<void>((resolve) => {
        resolvePayment.current = resolve;
      }),
  );
  return (
    <>
      <Text onPress={() => void pay()}>Begin</Text>
      <Text onPress={() => resolvePayment.current()}>End</Text>
    </>
  );
};

/**
 * After "End", the modal is still mounted and merely not visible. It must not hold back the
 * restart any more.
 */
const Modal = () => {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Text onPress={() => setIsOpen(true)}>Begin</Text>
      <Text onPress={() => setIsOpen(false)}>End</Text>
      <FullScreenModal aria-label="Check In" visible={isOpen} />
    </>
  );
};

const Form = ({ onClose }: { onClose: () => void }) => {
  // An empty object is enough as long as the hook calls nothing on it during these tests.
  const navigation = {} as Parameters<typeof useEditForm>[0]["navigation"];
  const send = async () => ({});
  // "Begin" changes `hour` from 0 to 9, so the form differs from its `empty` values.
  const { change } = useEditForm({ backupRouteName: "Settings", empty: { hour: 0 }, navigation, send });
  return (
    <>
      <Text onPress={() => change({ hour: 9 })}>Begin</Text>
      <Text onPress={onClose}>End</Text>
    </>
  );
};

/**
 * "End" unmounts the form without sending it. This checks that an abandoned form stops counting as
 * pending work.
 */
const OpenForm = () => {
  const [isOpen, setIsOpen] = useState(true);
  return isOpen && <Form onClose={() => setIsOpen(false)} />;
};

const pressText = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

const countRestarts = () => phone.calls.filter(({ name }) => name === "restartApp").length;

/**
 * Reaches the listeners through the recorded calls of the mock. Removed listeners remain in that
 * record, so `beforeEach` has to clear it between tests.
 */
const emitAppState = (state: AppStateStatus) => {
  for (const [type, listener] of jest.mocked(AppState.addEventListener).mock.calls) {
    if (type === "change") listener(state);
  }
};

/** Sends the app to the background and back. Returns how often the app has restarted so far. */
const leaveAndReturn = async (whileAway = () => {}) => {
  await act(async () => {
    emitAppState("background");
    // Runs after the component has remembered the current page, but before the app becomes active.
    whileAway();
    emitAppState("active");
    // Matches the component's delay before a restart. With less time, the count would be taken too
    // early.
    await jest.advanceTimersByTimeAsync(2000);
  });
  return countRestarts();
};

beforeEach(() => {
  jest.useFakeTimers();
  phone.reset();
  jest.mocked(AppState.addEventListener).mockClear();
});

test("the app restarts when it is opened after a push message had started it in another time zone", async () => {
  // Set before rendering, because here the check at the start has to find the change, without any
  // app state event.
  phone.state.hasTimeZoneChanged = true;
  await renderWithStore(<RestartOnTimeZoneChange />);
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(countRestarts()).toBe(1);
});

// The number is the delay in milliseconds before the page opens. 1000 falls within the 2000 ms
// that the component waits, and 0 opens the page before the app becomes active.
test.each([
  ["on Android", 1000],
  ["on an iPhone, which opens it earlier", 0],
])("the app doesn't restart while it opens a notification's page, %s", async (_, delay) => {
  let key = "Explore";
  navigationRef.current = { getCurrentRoute: () => ({ key, name: key }) } as typeof navigationRef.current;
  await renderWithStore(<RestartOnTimeZoneChange />);
  // Set after rendering, so that the restart depends on the return to the app and not on the check
  // at the start.
  phone.state.hasTimeZoneChanged = true;
  const openPage = () => {
    key = "EventProfile";
  };
  expect(await leaveAndReturn(delay ? () => setTimeout(openPage, delay) : openPage)).toBe(0);
  // The page is now "EventProfile" both before and after the wait, so nothing prevents the
  // restart.
  expect(await leaveAndReturn()).toBe(1);
});

test.each([
  ["a half-written comment", Comment],
  ["a pending payment", Payment],
  ["an open modal", Modal],
  ["a changed form", OpenForm],
])("in another time zone, the app restarts, but not while there is %s", async (_, PendingWork) => {
  await renderWithStore(
    <>
      <PendingWork />
      <RestartOnTimeZoneChange />
    </>,
  );
  // The time zone is still the same, so returning alone must not restart the app.
  expect(await leaveAndReturn()).toBe(0);
  phone.state.hasTimeZoneChanged = true;
  await pressText("Begin");
  expect(await leaveAndReturn()).toBe(0);
  await pressText("End");
  expect(await leaveAndReturn()).toBe(1);
});
