import { openDialogs, pressDialogButton } from "@quorvale/device/src/dialogs/index.jest";
import { NavigationContainer, StackActions } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { act, fireEvent, screen } from "@testing-library/react-native";
import type { ComponentProps } from "react";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { flushPromises, renderWithStore } from "../../testing";
import { LeaveReviewDataLayer } from "./LeaveReviewDataLayer";

const Stack = createStackNavigator();

test("a failed review keeps the form open; a saved one closes it after the confirmation", async () => {
  const dispatch = jest.fn();
  const navigation = {
    dispatch,
    getState: () => ({ routes: [{}, {}] }),
    isFocused: () => true,
  };
  const leaveReview = jest
    .fn()
    .mockResolvedValueOnce({ error: new Error("Network request failed") })
    .mockResolvedValue({});
  await renderWithStore(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Form">
          {() => (
            <SafeAreaInsetsContext value={{ bottom: 0, left: 0, right: 0, top: 0 }}>
              <LeaveReviewDataLayer
                backupRoute={{ backupRouteName: "Explore" }}
                initialRating={4}
                leaveReview={leaveReview}
                navigation={
                  navigation as unknown as ComponentProps<typeof LeaveReviewDataLayer>["navigation"]
                }
                successMessage="Thanks!"
              />
            </SafeAreaInsetsContext>
          )}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await fireEvent.changeText(screen.getByPlaceholderText("Let others know what you think..."), "Clean");
  await fireEvent.press(screen.getByText("Save"));
  expect(openDialogs).toMatchObject([{ label: "Your review wasn’t saved" }]);
  await act(() => pressDialogButton("OK"));
  expect(screen.getByDisplayValue("Clean")).toBeTruthy();

  await fireEvent.press(screen.getByText("Save"));
  expect(leaveReview.mock.lastCall).toEqual([{ comment: "Clean", rating: 4 }]);
  expect(dispatch).not.toHaveBeenCalled();
  pressDialogButton("OK");
  await flushPromises();
  expect(dispatch.mock.calls).toEqual([[StackActions.pop(1)]]);
});
