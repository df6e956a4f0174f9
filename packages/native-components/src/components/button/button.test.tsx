import { configureStore } from "@reduxjs/toolkit";
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Provider } from "react-redux";
import { assets } from "../../assets";
import { reduxStore } from "../../reduxStore";
import { Button } from ".";

const store = configureStore({ reducer: { user: reduxStore.user.reducer } });

test("an image with an action of its own is a second button beside the label", async () => {
  const pressed: string[] = [];
  await render(
    <Provider store={store}>
      <Button
        appendImage={assets.close}
        imageLabel="Remove"
        onPress={() => pressed.push("label")}
        onPressImage={() => pressed.push("image")}
      >
        Yoga
      </Button>
    </Provider>,
  );
  expect(screen.getAllByRole("button")).toHaveLength(2);
  await fireEvent.press(screen.getByRole("button", { name: "Remove" }));
  await fireEvent.press(screen.getByRole("button", { name: "Yoga" }));
  expect(pressed).toEqual(["image", "label"]);
});
