import { render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { NativeModal } from "./NativeModal";

/**
 * Returns the modal's props as text, so that the test can detect changes. On Android, each change shows the
 * modal above all pages.
 */
const getModalProps = () => {
  const modal = screen.queryByText("Review class")?.parent;
  return modal && JSON.stringify(modal.props, (name, value) => (name === "children" ? undefined : value));
};

test("a modal on Android is neither opened nor shown again while its page is covered", async () => {
  const createFrame = (isPageOnTop: boolean) => (
    <NativeModal aria-label="Review class" isPageOnTop={isPageOnTop}>
      <Text>Review class</Text>
    </NativeModal>
  );
  await render(createFrame(false));
  expect(getModalProps()).toBeUndefined();
  await screen.rerender(createFrame(true));
  const first = getModalProps();
  expect(first).toContain("visible");
  await screen.rerender(createFrame(false));
  expect(getModalProps()).toBe(first);
  await screen.rerender(createFrame(true));
  expect(getModalProps()).not.toBe(first);
});
