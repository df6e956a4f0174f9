/*
 * Checks that a button whose image has its own action offers two separate buttons to screen
 * readers, each with its own name and handler.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { assets } from "../../assets";
import { renderWithStore } from "../../testing";
import { Button } from ".";

test("an image with its own action is a separate button next to the label", async () => {
  const pressed: string[] = [];
  await renderWithStore(
    <Button
      appendImage={assets.close}
      imageLabel="Remove"
      onPress={() => pressed.push("label")}
      onPressImage={() => pressed.push("image")}
    >
      Yoga
    </Button>,
  );
  // The outer frame isn't accessible in this case, so it must not be counted as a third button.
  expect(screen.getAllByRole("button")).toHaveLength(2);
  await fireEvent.press(screen.getByRole("button", { name: "Remove" }));
  await fireEvent.press(screen.getByRole("button", { name: "Yoga" }));
  expect(pressed).toEqual(["image", "label"]);
});
