/*
 * Tests how modals on an iPhone take turns. Each test renders a list of open modals, advances fake
 * timers so that the queue can act, and compares the texts on the screen. The opening animation
 * never finishes by itself: a test must fire the show event, or the queue gives up on the modal
 * after 2 seconds. The queue is module state that the tests share, so it has to be empty again
 * when a test ends.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { FullScreenModal } from ".";

// Jest moves this call above the imports. That matters because `FullScreenModal` picks
// `IphoneModal` while its module loads.
jest.mock("../platform", () => ({ platform: "ios" }));

type ModalsProps = { coveredPages?: string[]; inside?: string[]; open: string[] };

/**
 * The name is also the key, so a modal that stays in the list keeps its stage and its place in the
 * queue across rerenders.
 */
const Modals = ({ coveredPages = [], inside = [], open }: ModalsProps) =>
  open.map((name) => (
    <FullScreenModal
      animationType="slide"
      aria-label={name}
      isPageOnTop={!coveredPages.includes(name)}
      key={name}
    >
      <Text>{name}</Text>
      {inside.length > 0 && <Modals open={inside} />}
    </FullScreenModal>
  ));

/**
 * The async variant also runs promise callbacks. The queue opens modals in `closing.then`, so even
 * `wait(0)` lets the first one open.
 */
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
/** Fires the event that the phone sends when a modal has finished its opening animation. */
const finishOpening = (name: string) => fireEvent(screen.getByLabelText(name), "show");
const getVisibleTexts = () => screen.queryAllByText(/./).map(({ props }) => props.children);

beforeEach(() => {
  jest.useFakeTimers();
});

// Wait until the last modal has closed before the next test begins.
afterEach(() => wait(1000));

test("a second modal on an iPhone opens once the first one has closed", async () => {
  await render(<Modals open={["Check In"]} />);
  await wait(0);
  await finishOpening("Check In");
  await screen.rerender(<Modals open={["Check In", "Activity Details"]} />);
  // This is far beyond the 2-second limit, which no longer applies to "Check In" because it has
  // been shown.
  await wait(10_000);
  expect(getVisibleTexts()).toEqual(["Check In"]);
  await screen.rerender(<Modals open={["Activity Details"]} />);
  // A sliding modal counts as closing for 600 ms, so the next one is open by then.
  await wait(1000);
  expect(getVisibleTexts()).toEqual(["Activity Details"]);
});

test("a modal on a covered page doesn't block the queue, and opens once its page is on top", async () => {
  await render(<Modals coveredPages={["Review class"]} open={["Review class", "Check In"]} />);
  await wait(0);
  // "Review class" comes first in the list, but isn't queued while its page is covered.
  expect(getVisibleTexts()).toEqual(["Check In"]);
  await finishOpening("Check In");
  // A modal that is already open stays open when another page covers its page.
  await screen.rerender(<Modals coveredPages={["Check In"]} open={["Review class", "Check In"]} />);
  await wait(10_000);
  expect(getVisibleTexts()).toEqual(["Check In"]);
  await screen.rerender(<Modals open={["Review class"]} />);
  await wait(1000);
  expect(getVisibleTexts()).toEqual(["Review class"]);
});

test("a modal that doesn't appear goes to the end of the queue", async () => {
  await render(<Modals open={["Activity Details", "Check In"]} />);
  // "Activity Details" gets no show event, so it now moves behind "Check In", which opens 600 ms
  // later.
  await wait(2000);
  await wait(1000);
  expect(getVisibleTexts()).toEqual(["Check In"]);
  await finishOpening("Check In");
  await screen.rerender(<Modals open={["Activity Details"]} />);
  await wait(1000);
  expect(getVisibleTexts()).toEqual(["Activity Details"]);
});

test("a modal that closes while it waits in the queue doesn't delay the next one", async () => {
  await render(<Modals open={["Check In"]} />);
  await wait(0);
  await finishOpening("Check In");
  await screen.rerender(<Modals open={["Check In", "Activity Details", "Review class"]} />);
  // "Activity Details" leaves the queue without ever becoming the current modal, so no closing
  // time starts for it.
  await screen.rerender(<Modals open={["Check In", "Review class"]} />);
  await screen.rerender(<Modals open={["Review class"]} />);
  await wait(1000);
  expect(getVisibleTexts()).toEqual(["Review class"]);
});

test("a modal inside another one opens once the outer one is open", async () => {
  await render(<Modals inside={["Success!"]} open={["Review class"]} />);
  await wait(0);
  expect(getVisibleTexts()).toEqual(["Review class"]);
  await finishOpening("Review class");
  // No wait is needed, because the inner modal is a layer that skips the queue and only depends on
  // the outer modal's stage.
  expect(getVisibleTexts()).toEqual(["Review class", "Success!"]);
});

test("a modal that was closed during its opening animation waits in the queue when it opens again", async () => {
  const createModals = (isOpen: boolean, others: string[]) => (
    <>
      <FullScreenModal animationType="slide" aria-label="Check In" visible={isOpen}>
        <Text>Check In</Text>
      </FullScreenModal>
      <Modals open={others} />
    </>
  );
  await render(createModals(true, []));
  await wait(0);
  // Take the handler while the modal is open, to call it after the close.
  const { onShow } = screen.getByLabelText("Check In").props;
  await screen.rerender(createModals(false, ["Activity Details"]));
  // Simulate a late event: the phone reports that "Check In" has opened, but this modal has already closed.
  await act(() => onShow());
  await wait(1000);
  await finishOpening("Activity Details");
  // "Check In" has to queue behind "Activity Details" here. It does so because the late event only
  // turns "OPENING" into "OPEN", and the close had already set the stage to "WAITING".
  await screen.rerender(createModals(true, ["Activity Details"]));
  await screen.rerender(createModals(true, []));
  await wait(1000);
  expect(getVisibleTexts()).toEqual(["Check In"]);
});
