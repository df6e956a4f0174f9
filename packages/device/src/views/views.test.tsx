import { fireEvent, render, screen } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { Text } from "react-native";
import { createLazyView, type StyledProps } from ".";

const createFlakyLoader = () =>
  jest
    .fn()
    .mockRejectedValueOnce(new Error("offline"))
    .mockResolvedValue(() => <Text>Loaded</Text>);

test("a view whose code can't be loaded doesn't break the rest of the screen, and can be loaded again", async () => {
  type Props = StyledProps & { children?: ReactNode };
  const Camera = createLazyView<Props>(createFlakyLoader());
  const Animation = createLazyView<Props>(createFlakyLoader(), ({ children }) => children);
  await render(
    <>
      <Text>The screen</Text>
      <Camera />
      <Animation>
        <Text>The still picture</Text>
      </Animation>
    </>,
  );
  expect(screen.getByText("The still picture")).toBeTruthy();
  await fireEvent.press(screen.getByRole("button", { name: "Try Again" }));
  expect(await screen.findByText("Loaded")).toBeTruthy();
  expect(screen.getByText("The screen")).toBeTruthy();
});
