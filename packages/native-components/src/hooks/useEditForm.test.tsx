/*
 * Checks how the form merges typed and stored values, saves them and closes. Most tests use
 * `openForm`, which replaces navigation and server with mocks, so that a test decides when a
 * request is answered and whether the screen has focus. The last test uses the navigator from
 * `wrapper` instead, because it needs a real attempt to leave the screen. A typical path is load,
 * type, press, respond, followed by a look at what was sent or dispatched.
 */
import { openDialogs, pressDialogButton } from "@quorvale/device/src/dialogs/index.jest";
import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
  StackActions,
  useNavigation,
} from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { configureStore } from "@reduxjs/toolkit";
import { act, renderHook } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { Provider } from "react-redux";
import { reduxStore } from "../reduxStore";
import { useEditForm } from "./useEditForm";

const empty = { bio: "", name: "" };

/**
 * The navigator and its ref are shared by all tests in here, while `wrapper` makes a new store
 * whenever it renders.
 */
const Stack = createStackNavigator();
const navigationRef = createNavigationContainerRef<ParamListBase>();

/** Renders the form as a screen on top of another screen. */
const wrapper = ({ children }: PropsWithChildren) => {
  const store = configureStore({ reducer: { user: reduxStore.user.reducer } });
  store.dispatch(reduxStore.user.actions.setAuthToken({ token: "token", userId: 7 }));
  return (
    <Provider store={store}>
      <NavigationContainer
        initialState={{ routes: [{ name: "Settings" }, { name: "Form" }] }}
        ref={navigationRef}
      >
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Settings">{() => null}</Stack.Screen>
          <Stack.Screen name="Form">{() => children}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>
  );
};

/**
 * `routes` is the navigation history that the form sees. Two entries mean that there is a screen
 * to return to; a single one means that the form has to open its backup screen.
 */
const openForm = async (routes = [{}, {}]) => {
  // Holds one resolver per unanswered request, oldest first. A save stays pending until `respond`
  // takes its resolver from the front.
  const resolvers: ((outcome: { error?: Error }) => void)[] = [];
  const dispatch = jest.fn();
  const isFocused = jest.fn(() => true);
  const send = jest.fn(
    (_: typeof empty) => new Promise<{ error?: Error }>((resolve) => resolvers.push(resolve)),
  );
  // The returned function really removes the listener, because the form is expected to unsubscribe
  // itself after the first focus.
  const focusListeners = new Set<() => void>();
  const navigation = {
    addListener: (_: "focus", listener: () => void) => {
      focusListeners.add(listener);
      return () => focusListeners.delete(listener);
    },
    dispatch,
    getState: () => ({ routes }),
    isFocused,
  } as unknown as Parameters<typeof useEditForm>[0]["navigation"];
  const { rerender, result } = await renderHook(
    (props: { isLoading?: boolean; stored?: typeof empty }) =>
      useEditForm({ ...props, backupRouteName: "Settings", empty, navigation, send }),
    { initialProps: { isLoading: true }, wrapper },
  );
  return {
    respond: (outcome: { error?: Error }) => act(async () => resolvers.shift()?.(outcome)),
    focusScreen: () =>
      act(async () => {
        for (const listener of focusListeners) listener();
      }),
    dispatch,
    form: result,
    isFocused,
    // The new props replace the old ones entirely, so `isLoading` is gone and falls back to false.
    load: (stored: typeof empty) => rerender({ stored }),
    press: () => act(async () => result.current.save()),
    send,
    type: (change: Partial<typeof empty>) => act(async () => result.current.change(change)),
  };
};

test("stored values that load late don't replace typed ones, and the form can't be saved before", async () => {
  const { form, load, type } = await openForm();
  // The typed text equals the initial one, but it still counts as a change. Saving stays blocked
  // because `bio` is neither loaded nor changed, and would be sent as empty.
  await type({ name: "" });
  expect(form.current.canSave).toBe(false);
  await load({ bio: "Runs", name: "Anna" });
  // Changes are spread last, so the empty name wins over "Anna", while the untouched `bio` takes
  // its stored value.
  expect(form.current).toMatchObject({ canSave: true, values: { bio: "Runs", name: "" } });
});

test("the form keeps the sent text after an error, and goes back once after it was saved", async () => {
  const { respond, dispatch, form, isFocused, load, press, send, type } = await openForm();
  await load({ bio: "Runs", name: "Anna" });
  await type({ name: "Ann" });
  await press();
  // The first request is still unanswered, so this press must not send another.
  await press();
  // Changes are ignored during a save. That is why the name is "Ann" below, and not "Anne".
  await type({ name: "Anne" });
  await respond({ error: new Error("Network request failed") });
  expect(openDialogs).toMatchObject([{ label: "Something went wrong" }]);
  await act(() => pressDialogButton("OK"));
  expect(form.current.values).toEqual({ bio: "Runs", name: "Ann" });
  expect([send.mock.calls, dispatch.mock.calls]).toEqual([[[{ bio: "Runs", name: "Ann" }]], []]);

  await press();
  await respond({});
  expect(dispatch.mock.calls).toEqual([[StackActions.pop(1)]]);
  // Imitates the closing animation, in which the button can still be pressed although the form has
  // lost focus. The count stays at 2: the failed request and the successful one.
  isFocused.mockReturnValue(false);
  await press();
  expect(send).toHaveBeenCalledTimes(2);
});

test("sends a text of only spaces as an empty one, without changing the field or any other text", async () => {
  const { form, load, press, send, type } = await openForm();
  await load(empty);
  await type({ bio: " \n ", name: " Ann " });
  await press();
  // `bio` becomes empty because it holds nothing but whitespace. The spaces around "Ann" are kept,
  // since only entirely blank texts are replaced.
  expect(send.mock.calls).toEqual([[{ bio: "", name: " Ann " }]]);
  expect(form.current.values.bio).toBe(" \n ");
});

test("a form that was saved while another screen was open closes when the user comes back to it", async () => {
  const { respond, focusScreen, dispatch, isFocused, load, press } = await openForm();
  await load(empty);
  await press();
  // Focus is lost after the request has started; before it, `save` would return without sending
  // anything.
  isFocused.mockReturnValue(false);
  await respond({});
  expect(dispatch).not.toHaveBeenCalled();
  await focusScreen();
  // The second focus shows that the listener is gone, as another pop would close one more screen.
  await focusScreen();
  expect(dispatch.mock.calls).toEqual([[StackActions.pop(1)]]);
});

test("a form opened by its URL leads to the same screen whether it is saved or left", async () => {
  const { respond, dispatch, form, load, press } = await openForm([{}]);
  await load(empty);
  // Leaving changes no state of the form and the dispatch is a mock, so the same form can still be
  // saved afterwards. Both ways must give an equal reset.
  form.current.goBack();
  await press();
  await respond({});
  const resetAction = [CommonActions.reset({ index: 0, routes: [{ name: "Settings" }] })];
  expect(dispatch.mock.calls).toEqual([resetAction, resetAction]);
});

test("the phone's back button can't close the form while it is being saved", async () => {
  const resolvers: ((outcome: { error?: Error }) => void)[] = [];
  // Neither `isLoading` nor `stored` is passed, as for a new record, so changing one field is
  // enough to allow saving.
  const { result } = await renderHook(
    () =>
      useEditForm({
        backupRouteName: "Settings",
        empty,
        navigation: useNavigation(),
        send: () => new Promise<{ error?: Error }>((resolve) => resolvers.push(resolve)),
      }),
    { wrapper },
  );
  const save = () => act(async () => result.current.save());
  const goBack = () => act(async () => navigationRef.goBack());
  const respond = (outcome: { error?: Error }) => act(async () => resolvers.shift()?.(outcome));
  const getScreen = () => navigationRef.getCurrentRoute()?.name;

  await act(async () => result.current.change({ name: "Ann" }));
  await save();
  // The request is pending and nothing is stored yet, so the form holds back this attempt.
  await goBack();
  expect(getScreen()).toBe("Form");
  await respond({ error: new Error("Network request failed") });
  // The attempt that was held back must not be carried out once the request has failed, or the
  // typed text would be lost.
  expect([getScreen(), result.current.values.name]).toEqual(["Form", "Ann"]);
  await save();
  // The hook notes the success before it closes the form, so its own step back is let through
  // although the save is only just ending.
  await respond({});
  expect(getScreen()).toBe("Settings");
});
