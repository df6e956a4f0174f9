/*
 * Tests the order of the steps and the saving of the user's home without rendering a screen. A
 * fake `fetch` answers from `responses`, which each test fills for the paths it needs. The test of
 * `useHome` controls when a response arrives, so that two selections can overlap.
 */
import { openDialogs } from "@quorvale/device/src/dialogs/index.jest";
import AsyncStorage from "@react-native-async-storage/async-storage";
import { act, renderHook } from "@testing-library/react-native";
import { findInitialStepIndex, getNextStepIndex, getPreviousStepIndex } from "./Onboarding.utils";
import { useHome } from "./steps/useHome";

/** The server's responses, by the last part of the request's path. */
let responses: Record<string, () => Promise<Response> | Response> = {};
// Compares only the path, without the query. A path that no entry matches gets status 500, so a
// forgotten response shows up as a failed request.
globalThis.fetch = async (url) => {
  const path = new URL(String(url)).pathname;
  const createResponse = Object.entries(responses).find(([pathEnd]) => path.endsWith(pathEnd))?.[1];
  return createResponse ? createResponse() : new Response("No", { status: 500 });
};

test("continues at the step that the user has reached, and shows the notice only if there are no partners", async () => {
  const stepIndexes = [];
  // Only "FavAct" leads to the activities. Any other stored step, even "Complete", leads to the
  // location, and users without an account start at 0 in each case.
  for (const stored of ["HomeWhere", "FavAct", "Complete"]) {
    await AsyncStorage.setItem("@Onboarding:screen", stored);
    stepIndexes.push([await findInitialStepIndex(true), await findInitialStepIndex(false)]);
  }
  expect(stepIndexes).toEqual([
    [3, 0],
    [5, 0],
    [3, 0],
  ]);
  // With partners, step 4 is skipped in both directions: 3 leads to 5, and 5 back to 3.
  expect([getNextStepIndex(3, true), getNextStepIndex(3, false), getPreviousStepIndex(5, true)]).toEqual([
    5, 4, 3,
  ]);
});

test("saves the last of two selected homes, and shows an alert if that fails", async () => {
  const createPlaceResponse = (name: string) =>
    Response.json({
      result: {
        address_components: [
          { long_name: name, types: ["locality"] },
          { short_name: "VA", types: ["administrative_area_level_1"] },
        ],
        geometry: { location: { lat: 38.9, lng: -77 } },
      },
    });
  // Replaced as soon as the promise below is created, which lets the test send the first response
  // later.
  let resolveLateResponse = (_: Response) => {};
  const lateResponse = new Promise<Response>((resolve) => {
    resolveLateResponse = resolve;
  });
  // Handed out in the order of the requests, one for each call of `setHome`.
  const detailsResponses = [
    () => lateResponse,
    () => createPlaceResponse("Reston"),
    () => createPlaceResponse("Vienna"),
  ];
  responses = {
    "/details/json": () => detailsResponses.shift()?.() ?? createPlaceResponse(""),
    "/set_location": () => Response.json({}),
  };
  const { result } = await renderHook(useHome);
  await act(async () => {
    // Not awaited, so that the second selection starts while the first is still waiting for its
    // details.
    const firstSave = result.current.setHome("first");
    await result.current.setHome("second");
    resolveLateResponse(createPlaceResponse("Fairfax"));
    await firstSave;
  });
  // "Fairfax" arrived last but belongs to the earlier selection, so it must not replace "Reston".
  expect(result.current.home.city).toBe("Reston");

  jest.spyOn(console, "error").mockImplementation();
  // The details of "Vienna" still load. Only the saving fails, so the home must stay "Reston".
  responses["/set_location"] = () => new Response("No", { status: 500 });
  await act(() => result.current.setHome("third"));
  expect(result.current).toMatchObject({ home: { city: "Reston" }, isLoading: false });
  expect(openDialogs).toMatchObject([{ label: "Your location wasn’t saved" }]);
});
