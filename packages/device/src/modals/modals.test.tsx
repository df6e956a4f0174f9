import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { FullScreenModal } from ".";

jest.mock("../platform", () => ({ platform: "ios" }));

type WindowsProps = { covered?: string[]; inside?: string[]; open: string[] };

const Windows = ({ covered = [], inside = [], open }: WindowsProps) =>
  open.map((name) => (
    <FullScreenModal animationType="slide" aria-label={name} isPageOnTop={!covered.includes(name)} key={name}>
      <Text>{name}</Text>
      {inside.length > 0 && <Windows open={inside} />}
    </FullScreenModal>
  ));

const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
/** The phone tells when a window has slid in. */
const appear = (name: string) => fireEvent(screen.getByLabelText(name), "show");
const getShown = () => screen.queryAllByText(/./).map(({ props }) => props.children);

beforeEach(() => {
  jest.useFakeTimers();
});

// The next test begins when the last window has closed.
afterEach(() => wait(1000));

test("an iPhone, which refuses a second window, shows it when the first one is gone", async () => {
  await render(<Windows open={["Check In"]} />);
  await wait(0);
  await appear("Check In");
  await screen.rerender(<Windows open={["Check In", "Activity Details"]} />);
  await wait(10_000);
  expect(getShown()).toEqual(["Check In"]);
  await screen.rerender(<Windows open={["Activity Details"]} />);
  await wait(1000);
  expect(getShown()).toEqual(["Activity Details"]);
});

test("a window on a covered page keeps nobody waiting, and comes with its page", async () => {
  await render(<Windows covered={["Review class"]} open={["Review class", "Check In"]} />);
  await wait(0);
  expect(getShown()).toEqual(["Check In"]);
  await appear("Check In");
  // One that is open stays, whatever comes below it.
  await screen.rerender(<Windows covered={["Check In"]} open={["Review class", "Check In"]} />);
  await wait(10_000);
  expect(getShown()).toEqual(["Check In"]);
  await screen.rerender(<Windows open={["Review class"]} />);
  await wait(1000);
  expect(getShown()).toEqual(["Review class"]);
});

test("a window that doesn't appear, as something else is open on the phone, lets the next one go first", async () => {
  await render(<Windows open={["Activity Details", "Check In"]} />);
  await wait(2000);
  await wait(1000);
  expect(getShown()).toEqual(["Check In"]);
  await appear("Check In");
  await screen.rerender(<Windows open={["Activity Details"]} />);
  await wait(1000);
  expect(getShown()).toEqual(["Activity Details"]);
});

test("what opens inside a window lies over it as soon as that is there", async () => {
  await render(<Windows inside={["Success!"]} open={["Review class"]} />);
  await wait(0);
  expect(getShown()).toEqual(["Review class"]);
  await appear("Review class");
  expect(getShown()).toEqual(["Review class", "Success!"]);
});

test("a window that was closed while it still slid in takes its turn again the next time", async () => {
  const draw = (isOpen: boolean, others: string[]) => (
    <>
      <FullScreenModal animationType="slide" aria-label="Check In" visible={isOpen}>
        <Text>Check In</Text>
      </FullScreenModal>
      <Windows open={others} />
    </>
  );
  await render(draw(true, []));
  await wait(0);
  const { onShow } = screen.getByLabelText("Check In").props;
  await screen.rerender(draw(false, ["Activity Details"]));
  // The phone tells of it all the same.
  await act(() => onShow());
  await wait(1000);
  await appear("Activity Details");
  await screen.rerender(draw(true, ["Activity Details"]));
  await screen.rerender(draw(true, []));
  await wait(1000);
  expect(getShown()).toEqual(["Check In"]);
});
