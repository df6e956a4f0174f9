import type { StackScreenProps } from "@react-navigation/stack";
import { configureStore } from "@reduxjs/toolkit";
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Provider } from "react-redux";
import { reduxStore } from "../../reduxStore";
import { Text } from "../text";
import { MultiStepModal } from ".";

type Steps = { Review: undefined; Tip: { amount: number } };

const Review = ({ navigation }: StackScreenProps<Steps, "Review">) => (
  <Text onPress={() => navigation.navigate("Tip", { amount: 5 })}>Send tip</Text>
);
const Tip = ({ route }: StackScreenProps<Steps, "Tip">) => <Text>{`$${route.params.amount}`}</Text>;

const store = configureStore({ reducer: { user: reduxStore.user.reducer } });

const onClose = jest.fn();

const createModal = (visible: boolean) => (
  <Provider store={store}>
    <MultiStepModal<Steps>
      initialRouteName="PayDropInFee"
      onClose={onClose}
      screens={[
        { Component: Review, name: "Review" },
        { Component: Tip, name: "Tip" },
      ]}
      title="Review class"
      visible={visible}
    />
  </Provider>
);

test("starts at the first step each time it opens", async () => {
  const { rerender } = await render(createModal(true));
  await fireEvent.press(screen.getByText("Send tip"));
  expect(screen.getByText("$5")).toBeTruthy();
  await rerender(createModal(false));
  await rerender(createModal(true));
  expect(screen.queryByText("$5")).toBeNull();
  expect(screen.getByText("Send tip")).toBeTruthy();
});

test("the phone's back button returns to the previous step, and closes the modal on the first one", async () => {
  await render(createModal(true));
  const pressBack = () => fireEvent(screen.getByLabelText("Review class"), "requestClose");
  await fireEvent.press(screen.getByText("Send tip"));
  await pressBack();
  expect(onClose).not.toHaveBeenCalled();
  expect(screen.getByText("Send tip")).toBeTruthy();
  await pressBack();
  expect(onClose).toHaveBeenCalledTimes(1);
});

test("steps don't use native screens, which would crash inside a modal on Android", async () => {
  await render(createModal(true));
  expect(JSON.stringify(screen.toJSON())).not.toContain("RNSScreen");
});
