import { generateHeight } from "./TextInput.utils";

const getHeight = (contentHeight: number | undefined, lineHeight: number, multiline = true) => {
  let inputHeight = lineHeight;
  const onContentSizeChange = generateHeight({
    inputHeight,
    lineHeight,
    lineHeightRaw: 16,
    multiline,
    numberOfLines: 4,
    setInputHeight: (height) => {
      inputHeight = height;
    },
  });
  onContentSizeChange({ nativeEvent: { contentSize: { height: contentHeight } } });
  return inputHeight;
};

test("a field of several lines follows its text up to its limit", () => {
  const contents = [undefined, 10, 40, 70, 100];
  expect(contents.map((height) => getHeight(height, 16))).toEqual([16, 16, 32, 64, 64]);
  expect(contents.map((height) => getHeight(height, 18))).toEqual([18, 18, 36, 72, 72]);
  expect(getHeight(100, 16, false)).toBe(16);
});
