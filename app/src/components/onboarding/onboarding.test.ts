import { openDialogs } from "@quorvale/device/src/dialogs/index.jest";
import AsyncStorage from "@react-native-async-storage/async-storage";
import { act, renderHook } from "@testing-library/react-native";
import { findInitialStep, getNextStep, getPreviousStep } from "./Onboarding.utils";
import { useHome } from "./steps/useHome";

/** What the server answers by the end of the path. */
let answers: Record<string, () => Promise<Response> | Response> = {};
globalThis.fetch = async (url) => {
  const path = new URL(String(url)).pathname;
  const answer = Object.entries(answers).find(([end]) => path.endsWith(end))?.[1];
  return answer ? answer() : new Response("No", { status: 500 });
};

test("goes on where an account has got to, and passes over the notice without reason", async () => {
  const places = [];
  for (const stored of ["HomeWhere", "FavAct", "Complete"]) {
    await AsyncStorage.setItem("@Onboarding:screen", stored);
    places.push([await findInitialStep(true), await findInitialStep(false)]);
  }
  expect(places).toEqual([
    [3, 0],
    [5, 0],
    [3, 0],
  ]);
  expect([getNextStep(3, true), getNextStep(3, false), getPreviousStep(5, true)]).toEqual([5, 4, 3]);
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
  const details = [() => late, () => place("Reston"), () => place("Vienna")];
  answers = {
    "/details/json": () => details.shift()?.() ?? place(""),
    "/set_location": () => Response.json({}),
  };
  const { result } = await renderHook(useHome);
  await act(async () => {
    const first = result.current.setHome("first");
    await result.current.setHome("second");
    answerLate(place("Fairfax"));
    await first;
  });
  expect(result.current.home.city).toBe("Reston");

  jest.spyOn(console, "error").mockImplementation();
  answers["/set_location"] = () => new Response("No", { status: 500 });
  await act(() => result.current.setHome("third"));
  expect(result.current).toMatchObject({ home: { city: "Reston" }, isLoading: false });
  expect(openDialogs).toMatchObject([{ label: "Your location wasn’t saved" }]);
});
