import { fireEvent, screen } from "@testing-library/react-native";
import { renderWithStore } from "../../testing";
import { ContainedButton } from "../containedButton";

test("ignores presses while disabled or loading, and gives an icon without a visible label its name", async () => {
  jest.useFakeTimers();
  const onPress = jest.fn();
  await renderWithStore(
    <>
      <ContainedButton isLoading onPress={onPress}>
        Pay
      </ContainedButton>
      <ContainedButton isDisabled onPress={onPress}>
        Book
      </ContainedButton>
      <ContainedButton icon="heart" iconType="CENTERED" onPress={onPress}>
        Follow
      </ContainedButton>
    </>,
  );
  await fireEvent.press(screen.getByRole("button", { busy: true, name: "Pay" }));
  await fireEvent.press(screen.getByRole("button", { disabled: true, name: "Book" }));
  expect(onPress).not.toHaveBeenCalled();
  expect(screen.queryByText("Follow")).toBeNull();
  await fireEvent.press(screen.getByRole("button", { name: "Follow" }));
  // `onPress` doesn't receive the platform's event.
  expect(onPress.mock.calls).toEqual([[]]);
});
