/*
 * Checks the place routes against a running sandbox. It finds the same city by name and by
 * position, and then loads its details by the id from the search.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { startSandbox } from "../../index.ts";

test("a city can be found by name, by position and by id", async (context) => {
  const { url, close } = await startSandbox();
  context.after(close);
  const searchPlaces = async (path: string, query: Record<string, string>) =>
    (await fetch(`${url}/maps/api/place/${path}/json?${new URLSearchParams(query)}`)).json();

  // Part of a name is enough. The routes ignore `types`, and also the `input` of the search by
  // position.
  const { predictions } = await searchPlaces("autocomplete", { input: "arl", types: "(cities)" });
  const { candidates } = await searchPlaces("findplacefromtext", {
    input: "city",
    locationbias: "point:38.88,-77.1",
  });
  assert.equal(predictions[0].structured_formatting.main_text, "Arlington");
  assert.equal(candidates[0].place_id, predictions[0].place_id);
  const { result } = await searchPlaces("details", { placeid: predictions[0].place_id });
  assert.deepEqual(result.geometry.location, { lat: 38.8816, lng: -77.091 });
  // This point is too far from every city.
  assert.deepEqual(
    (await searchPlaces("findplacefromtext", { locationbias: "point:51.5,-0.1" })).candidates,
    [],
  );
});
