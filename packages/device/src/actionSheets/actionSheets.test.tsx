import { ActionSheetProvider } from "@expo/react-native-action-sheet";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { useActionSheet } from "./index.ts";

const ChangeImage = () => {
  const { showActionSheetWithOptions } = useActionSheet();
  const show = (option: string, onChosen = () => {}) =>
    showActionSheetWithOptions({ options: [option] }, onChosen);
  return <Text onPress={() => show("Change Image", () => show("Take Photo"))}>Open</Text>;
};

test("an option of an Android action sheet can open another sheet", async () => {
  jest.useFakeTimers();
  const press = async (text: string) => {
    await fireEvent.press(screen.getByText(text));
    // Advance the time in small steps, because React only renders changes at the end of each `act`.
    for (let time = 0; time < 1000; time += 20) await act(() => jest.advanceTimersByTimeAsync(20));
  };
  await render(
    <ActionSheetProvider>
      <ChangeImage />
    </ActionSheetProvider>,
  );
  await press("Open");
  await press("Change Image");
  expect(screen.getByText("Take Photo")).toBeTruthy();
});
