import { hexToRgba } from "./hexToRgba";

test.each([
  ["#048FC7", 0.1, "rgba(4, 143, 199, 0.1)"],
  ["#F0A", 0.5, "rgba(255, 0, 170, 0.5)"],
  ["000000", undefined, "rgba(0, 0, 0, 1)"],
])("converts %s at an opacity of %p", (hex, opacity, text) => {
  expect(hexToRgba({ hex, opacity })).toBe(text);
});
