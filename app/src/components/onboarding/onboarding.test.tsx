/*
 * Tests the sign-up with late and failed responses. One test renders the whole screen and leaves a
 * step while its request is still open, and another runs `useHome` alone with overlapping
 * selections. Both get their responses from a fake `fetch` that reads `answers`, and hold back a
 * response by keeping the `resolve` function of its promise.
 */
import { openDialogs } from "@quorvale/device/src/dialogs/index.jest";
import { reduxStore } from "@quorvale/native-components/src/reduxStore";
import type { ScreenProps } from "@quorvale/native-components/src/routes";
import { settle } from "@quorvale/native-components/src/testing";
import AsyncStorage from "@react-native-async-storage/async-storage";
import { act, fireEvent, render, renderHook, screen } from "@testing-library/react-native";
import { Provider } from "react-redux";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { store } from "../../store";
import { Onboarding } from ".";
import { findFirstPlace, getNextPlace, getPlaceBefore } from "./Onboarding.utils";
import { useHome } from "./steps/useHome";

/** What the server answers by the end of the path, now or when the test lets it. */
let answers: Record<string, () => Promise<Response> | Response> = {};
// Looks up the answer at the time of each request, so a test can replace an entry halfway through,
// as the last one does for "/set_location".
globalThis.fetch = async (url) => {
  const path = new URL(String(url)).pathname;
  const answer = Object.entries(answers).find(([end]) => path.endsWith(end))?.[1];
  return answer ? answer() : new Response("No", { status: 500 });
};

// The store and the list of dialogs are shared by the tests in this file, so what one test leaves
// behind would reach the next.
beforeEach(() => {
  store.dispatch(reduxStore.logout.actions.logout());
  // Empties the imported array in place, because an import can't be assigned a new value.
  openDialogs.length = 0;
});

test("goes on where an account has got to, and passes over the notice without reason", async () => {
  const places = [];
  for (const stored of ["HomeWhere", "FavAct", "Complete"]) {
    await AsyncStorage.setItem("@Onboarding:screen", stored);
    places.push([await findFirstPlace(true), await findFirstPlace(false)]);
  }
  expect(places).toEqual([
    [3, 0],
    [5, 0],
    [3, 0],
  ]);
  expect([getNextPlace(3, true), getNextPlace(3, false), getPlaceBefore(5, true)]).toEqual([5, 4, 3]);
});

// The user enters a code, goes back while it is being checked, and asks for a code for another
// number. When the first check then succeeds, it must not move the sign-up past the code step that
// is now open.
test("an answer for a step that was left moves no other one", async () => {
  // Does nothing until the verification request has been sent, which stores its `resolve` function
  // here.
  let confirm = (_: Response) => {};
  answers = {
    "/request_verification": () => Response.json({ number: "+14155550143" }),
    "/soft_verification": () => new Promise((resolve) => {
      confirm = resolve;
    }),
  };
  // Contains just the members that this test provides, which is why the props need a cast through
  // `unknown`.
  const navigation = { dispatch: jest.fn(), getState: () => undefined };
  const props = { navigation } as unknown as ScreenProps<"GetStarted">;
  await render(
    <Provider store={store}>
      <SafeAreaInsetsContext value={{ bottom: 0, left: 0, right: 0, top: 0 }}>
        <Onboarding {...props} />
      </SafeAreaInsetsContext>
    </Provider>,
  );
  // `Onboarding` renders nothing until it knows the first step, so the phone field doesn't exist
  // before this.
  await settle();
  // Fills in the only field of a step and moves on. The wait at the end lets the response arrive
  // and the next step appear.
  const enter = async (placeholder: string, text: string) => {
    await fireEvent.changeText(screen.getByPlaceholderText(placeholder), text);
    await fireEvent.press(screen.getByLabelText("Next"));
    await settle();
  };
  await enter("(555) 555-5555", "(415) 555-0143");
  await enter("Verification code", "12345");
  // Leaves the code step while the check of "12345" is still open.
  await fireEvent.press(screen.getByLabelText("Back"));
  await enter("(555) 555-5555", "(415) 555-0144");
  // Completes the check that began before the user went back.
  await act(async () => confirm(Response.json({})));
  await settle();
  // The field for the code is still there, so the late success hasn't opened the profile step.
  expect(screen.getByPlaceholderText("Verification code")).toBeTruthy();
});

test("of two homes the last one chosen counts, and one that isn't stored is told", async () => {
  const place = (name: string) =>
    Response.json({
      result: {
        address_components: [
          { long_name: name, types: ["locality"] },
          { short_name: "VA", types: ["administrative_area_level_1"] },
        ],
        geometry: { location: { lat: 38.9, lng: -77 } },
      },
    });
  let answerLate = (_: Response) => {};
  const late = new Promise<Response>((resolve) => {
    answerLate = resolve;
  });
  // Each request for details takes the next entry: the first waits, the second gives "Reston" and
  // the third "Vienna".
  const details = [() => late, () => place("Reston"), () => place("Vienna")];
  answers = {
    "/details/json": () => details.shift()?.() ?? place(""),
    "/set_location": () => Response.json({}),
  };
  const { result } = await renderHook(useHome);
  await act(async () => {
    // Kept as a promise and awaited only at the end, so that both selections are open at once.
    const first = result.current.setHome("first");
    await result.current.setHome("second");
    // Lets the first selection finish after the second one has been stored.
    answerLate(place("Fairfax"));
    await first;
  });
  expect(result.current.home.city).toBe("Reston");

  answers["/set_location"] = () => new Response("No", { status: 500 });
  await act(() => result.current.setHome("third"));
  // After the failure the previous home is still shown and the loading state has ended, so the
  // user can try again.
  expect(result.current).toMatchObject({ home: { city: "Reston" }, isLoading: false });
  expect(openDialogs).toMatchObject([{ label: "Your location wasn’t saved" }]);
});
