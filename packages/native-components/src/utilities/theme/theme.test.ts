import { createStylesheets, fromTemplate, getThemeColor, getThemeStyles, getThemeValue, THEMES } from ".";

const stylesheets = createStylesheets({
  template: { box: { backgroundColor: "background" }, boxPressed: { backgroundColor: "#FF0000" } },
  main: { box: { height: 40 }, boxPressed: { height: 38 }, row: { flexDirection: "row" } },
});
const { dark, main } = stylesheets;
const custom = { marginBottom: 12 };

test("themed styles override all main styles, and the caller's styles override both", () => {
  expect(
    getThemeStyles({
      styleKeys: ["box", null, false, "boxPressed"],
      stylesheets,
      theme: THEMES.dark,
      custom,
    }),
  ).toEqual([main.box, main.boxPressed, dark.box, dark.boxPressed, custom]);
});

test("returns a single style without an array, and no themed styles while the theme isn't resolved", () => {
  expect(getThemeStyles({ styleKeys: "row", stylesheets, theme: THEMES.dark })).toBe(main.row);
  expect(getThemeStyles({ styleKeys: "box", stylesheets, theme: THEMES.system })).toBe(main.box);
  expect(getThemeStyles({ styleKeys: null, stylesheets, custom })).toBe(custom);
  expect(getThemeStyles({ styleKeys: null, stylesheets })).toEqual([]);
});

test("replaces tokens and keeps all other values", () => {
  const template = {
    text: { color: "text", fontSize: 16, textAlign: "center" },
    line: { borderColor: "transparent", borderWidth: "components.feedItem.commentsDividerHeight" },
  } as const;
  expect(fromTemplate({ template, theme: THEMES.dark })).toEqual({
    text: { color: "#FFFFFF", fontSize: 16, textAlign: "center" },
    line: { borderColor: "transparent", borderWidth: 0 },
  });
  expect(fromTemplate({ template, theme: THEMES.light })).toMatchObject({
    text: { color: "#303030" },
    line: { borderWidth: 1 },
  });
});

test("returns the values of tokens only for a resolved theme", () => {
  const key = "components.textButton.pressedTextColor";
  expect(getThemeColor({ key, theme: THEMES.dark })).toBe("#303030");
  expect(getThemeColor({ key, theme: THEMES.light })).toBeUndefined();
  expect(getThemeValue({ key: "sectionBorderWidth", theme: THEMES.system })).toBeUndefined();
});
