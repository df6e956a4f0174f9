/*
 * Checks that a replaced parameter keeps its place, that a new one goes last but before the hash,
 * and that null, empty and unparsable input comes back unchanged.
 */
import { appendQueryParams } from "./appendQueryParams";

test("replaces and adds parameters, and leaves the rest of a URL and invalid URLs unchanged", () => {
  const url = "https://video.example/a/thumbnail.jpg?width=100&token=x#top";
  expect(appendQueryParams({ url, params: { width: 300, fit_mode: "smartcrop" } })).toBe(
    "https://video.example/a/thumbnail.jpg?width=300&token=x&fit_mode=smartcrop#top",
  );
  expect([null, "", "no address"].map((url) => appendQueryParams({ url, params: { width: 1 } }))).toEqual([
    null,
    "",
    "no address",
  ]);
});
