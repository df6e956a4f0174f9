import { addImageParams } from "./images";

const HOST = "images.example";

test("loads stored photos from the image CDN, and replaces the parameters of their URLs", () => {
  expect(
    addImageParams(
      "https://s3.example/quorvale-static/a/quorvale-static/b c.jpg?old=1#x",
      { w: 90, h: 90 },
      HOST,
    ),
  ).toBe(
    "https://images.example/a/quorvale-static/b%20c.jpg?auto=compress%2C%20enhance%2C%20format&w=90&h=90",
  );
  expect(addImageParams("https://quorvale.imgix.example/a.jpg?w=5", { auto: "compress" }, HOST)).toBe(
    "https://images.example/a.jpg?auto=compress",
  );
});

test("returns other URLs unchanged, and null for anything that isn't a URL", () => {
  expect(addImageParams("https://photos.example/a.jpg", { w: 90 }, HOST)).toBe(
    "https://photos.example/a.jpg",
  );
  expect([null, undefined, 5, {}, "http://[imgix"].map((url) => addImageParams(url, null, HOST))).toEqual(
    Array(5).fill(null),
  );
});
