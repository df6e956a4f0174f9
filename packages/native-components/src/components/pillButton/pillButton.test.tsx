import { configureStore } from "@reduxjs/toolkit";
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Provider } from "react-redux";
import { reduxStore } from "../../reduxStore";
import { ContainedButton } from "../containedButton";

const store = configureStore({ reducer: { user: reduxStore.user.reducer } });

test("ignores presses while it is disabled or loading, and names an icon that stands alone", async () => {
  jest.useFakeTimers();
  const onPress = jest.fn();
  await render(
    <Provider store={store}>
      <ContainedButton isLoading onPress={onPress}>
        Pay
      </ContainedButton>
      <ContainedButton isDisabled onPress={onPress}>
        Book
      </ContainedButton>
      <ContainedButton icon="heart" iconType="CENTERED" onPress={onPress}>
        Follow
      </ContainedButton>
    </Provider>,
  );
  await fireEvent.press(screen.getByRole("button", { busy: true, name: "Pay" }));
  await fireEvent.press(screen.getByRole("button", { disabled: true, name: "Book" }));
  expect(onPress).not.toHaveBeenCalled();
  expect(screen.queryByText("Follow")).toBeNull();
  await fireEvent.press(screen.getByRole("button", { name: "Follow" }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
