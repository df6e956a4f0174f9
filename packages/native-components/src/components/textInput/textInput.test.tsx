import { screen } from "@testing-library/react-native";
import { renderWithStore } from "../../testing";
import { TextInput } from ".";
import { getMultilineStyle } from "./TextInput.utils";

test.each([
  [{}, { lineHeight: 19, minHeight: 19 }],
  [
    { lineHeight: 16, numberOfLines: 4 },
    { lineHeight: 16, maxHeight: 64, minHeight: 16 },
  ],
  [
    {
      lineHeight: 16,
      numberOfLines: 2,
      style: [{ fontSize: 16, lineHeight: 20, padding: 5 }, { paddingTop: 8 }],
    },
    { lineHeight: 20, maxHeight: 53, minHeight: 33 },
  ],
  [
    { numberOfLines: 3, style: { fontSize: 18, height: 82 } },
    { lineHeight: 25, minHeight: 25 },
  ],
])("a multiline field with the options %j gets the heights %j", (options, heights) => {
  expect(getMultilineStyle(options)).toEqual({ ...heights, textAlignVertical: "top" });
});

test("the text selection on Android is translucent, even if the caller sets a selection color", async () => {
  await renderWithStore(<TextInput aria-label="Tip" selectionColor="white" value="5.00" />);
  const { cursorColor, selectionColor, selectionHandleColor } = screen.getByLabelText("Tip").props;
  expect([cursorColor, selectionHandleColor]).toEqual(["white", "white"]);
  expect(selectionColor).toMatch(/^rgba/);
});
