/*
 * Runs the real login and sign-up screens with a fake `fetch` and checks what the user ends up
 * with: the alert, the stored token and the navigation. `submitStep` does this for every test. The
 * route params choose the step: without a mode it is the phone number, and with `codeStep` it is
 * the code.
 */
import { ApolloProvider } from "@apollo/client/react";
import { openDialogs } from "@quorvale/device/src/dialogs/index.jest";
import type { UnknownAction } from "@reduxjs/toolkit";
import { act, fireEvent, screen } from "@testing-library/react-native";
import type { ComponentType } from "react";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { AppClient } from "../../graphql";
import { reduxStore } from "../../reduxStore";
import type { ScreenProps } from "../../routes";
import { renderWithStore } from "../../testing";
import { Login } from "../login";
import { Signup } from "../signup";

beforeEach(() => {
  jest.useFakeTimers();
});

const PHONE = "(202) 555-0143";

/**
 * The shape of a GraphQL response that failed: no data, and one error with the message.
 */
const createErrorResponse = (message: string) => ({ data: null, errors: [{ message }] });

/**
 * Renders a step, fills in its field and submits it twice at the same time. Only one request should be sent.
 * Returns the resulting alert, access token and navigation.
 */
const submitStep = async (
  Screen: ComponentType<ScreenProps<never>>,
  params: object,
  response: object,
  concurrentAction?: UnknownAction,
) => {
  let requests = 0;
  globalThis.fetch = async () => {
    requests += 1;
    // Lets the request get under way first, so that the concurrent action lands between the
    // request and its response.
    await null;
    // `store` is only assigned further down. This works because the request isn't sent until the
    // step is submitted, after the rendering.
    if (concurrentAction) store.dispatch(concurrentAction);
    return Response.json(response);
  };
  const client = new AppClient({
    authToken: null,
    baseUrl: "http://sandbox.test",
    clientAwareness: { name: "test", version: "1" },
    headers: {},
  });
  const dispatch = jest.fn();
  // The screen has to count as focused, because `showSignInError` shows nothing otherwise.
  const navigation = { dispatch, getState: () => ({ routes: [1, 2] }), isFocused: () => true };
  const props = { navigation, route: { params } } as unknown as ScreenProps<never>;
  // The list of dialogs is shared, so it is emptied for each run. Otherwise, `openDialogs[0]`
  // could be the alert of an earlier one.
  openDialogs.length = 0;
  const store = await renderWithStore(
    <ApolloProvider client={client}>
      <SafeAreaInsetsContext value={{ bottom: 0, left: 0, right: 0, top: 0 }}>
        <Screen {...props} />
      </SafeAreaInsetsContext>
    </ApolloProvider>,
  );
  // Either step has just one of these labels. The code step is also filled with the phone number,
  // since the response is fixed and doesn't depend on the text.
  const field = screen.getByLabelText(/PHONE NUMBER|VERIFICATION CODE/);
  await fireEvent.changeText(field, PHONE);
  // Both calls use the same handler, taken before the screen could render again. Disabling the
  // button would come too late to stop the second one.
  await act(() => {
    field.props.onSubmitEditing();
    field.props.onSubmitEditing();
    return jest.advanceTimersByTimeAsync(500);
  });
  expect(requests).toBe(1);
  // The typed text must survive the response, so that the user can correct it after an error.
  expect(screen.getByDisplayValue(PHONE)).toBeTruthy();
  return {
    alert: openDialogs[0]?.label,
    authToken: store.getState().user.authToken,
    move: dispatch.mock.calls[0]?.[0].payload,
  };
};

const codeStep = { mode: "VERIFY_CODE", phoneNumber: PHONE };

// The message with two reasons contains two known phrases, and the more specific text about the
// invalid number has to win. The incomplete response does carry a token, but with an error and no
// user it counts as failed, so the token isn't stored.
test.each([
  ["a number without an account", Login, {}, createErrorResponse("No user found"), /could not be found/],
  [
    "a number that is rejected for two reasons",
    Login,
    {},
    createErrorResponse("Invalid phoneNumber provided: No user found"),
    /^Invalid phone number$/,
  ],
  ["a code that wasn't sent", Login, {}, { data: { sendVerificationCode: false } }, /^Something went wrong$/],
  [
    "an incomplete response",
    Login,
    codeStep,
    { ...createErrorResponse("late"), data: { login: { accessToken: "a", user: null } } },
    /^Something went wrong$/,
  ],
  ["a number that already has an account", Signup, {}, createErrorResponse("User found"), /Please login$/],
  ["a wrong code", Signup, codeStep, { data: { checkVerificationCode: false } }, /^Wrong verification code/],
])("shows an error for %s and stays on the same step", async (_, Screen, params, response, alert) => {
  const outcome = await submitStep(Screen, params, response);
  expect(outcome).toEqual({ alert: expect.stringMatching(alert), authToken: null, move: undefined });
});

const response = { data: { login: { accessToken: "token", user: { __typename: "User", id: 7 } } } };

test("ignores a response that arrives after another user has signed in", async () => {
  // User 8 signs in while the request for user 7 is still running. The token "present" has to
  // stay, and "token" from the late response is dropped.
  const signIn = reduxStore.user.actions.setAuthToken({ token: "present", userId: 8 });
  const outcome = await submitStep(Login, codeStep, response, signIn);
  expect(outcome).toEqual({ alert: "Something went wrong", authToken: "present", move: undefined });
});

test("opens the next step once the code is sent, and returns to the original screen after the login", async () => {
  const sent = await submitStep(Login, {}, { data: { sendVerificationCode: true } });
  expect(sent).toMatchObject({ alert: undefined, move: { params: codeStep } });

  // The original params travel as a JSON string and arrive as an object: '{"id":12}' becomes `{
  // id: 12 }`. The expected `routes` has a single entry, so the login doesn't remain behind the
  // event.
  const target = { originalParams: '{"id":12}', originalRouteName: "EventProfile" };
  const done = await submitStep(Login, { ...codeStep, ...target }, response);
  expect(done).toMatchObject({
    authToken: "token",
    move: { routes: [{ name: "EventProfile", params: { id: 12 } }] },
  });
});
