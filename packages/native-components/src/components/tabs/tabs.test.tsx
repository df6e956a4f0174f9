/*
 * Checks in one test that the selected tab is marked, that the underline's target follows from the
 * measured label, and that a press reports the tab's key.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { Animated } from "react-native";
import { assets } from "../../assets";
import { renderWithStore } from "../../testing";
import { Tabs } from ".";

const createLayoutEvent = (width: number) => ({ nativeEvent: { layout: { height: 50, width, x: 0, y: 0 } } });

test("reports the key of a pressed tab and centers the underline below the selected one", async () => {
  const spring = jest.spyOn(Animated, "spring").mockReturnValue(Animated.parallel([]));
  const onChange = jest.fn();
  const tabs = [
    { index: "FACEBOOK", title: "Facebook" },
    { index: "CONTACTS", prependIcon: assets.call, title: "Contacts" },
  ];
  await renderWithStore(<Tabs index="CONTACTS" onChange={onChange} tabs={tabs} />);
  expect(screen.getByRole("tab", { selected: true })).toHaveTextContent("Contacts");
  await fireEvent(screen.getByText("Contacts"), "layout", createLayoutEvent(60));
  // Only the first layout counts, so the underline stays at 60 + 22 + 16 = 98 points. With 90, it
  // would be 128 points wide and its target 498.5.
  await fireEvent(screen.getByText("Contacts"), "layout", createLayoutEvent(90));
  // In tests, the window is 750 points wide, so the second tab has its middle at 562.5. The underline is 98
  // points wide.
  expect(spring).toHaveBeenLastCalledWith(expect.anything(), expect.objectContaining({ toValue: 513.5 }));
  await fireEvent.press(screen.getByText("Facebook"));
  expect(onChange.mock.calls).toEqual([["FACEBOOK"]]);
});
