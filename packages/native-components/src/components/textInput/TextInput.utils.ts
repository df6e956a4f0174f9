import { isIos } from "../../utilities/platform";

export type HeightRange = { inputHeight: number; leastHeight: number; mostHeight: number };

/** Where a line is a little higher than its style says. */
const EXTRA_LINE_HEIGHT = isIos ? 2 : 0;

export const getLineHeight = (lineHeightRaw: number): number => lineHeightRaw + EXTRA_LINE_HEIGHT;

type ContentSizeEvent = { readonly nativeEvent: { readonly contentSize?: { readonly height?: number } } };

type HeightOptions = {
  inputHeight: number;
  /** As the platform lays it out. */
  lineHeight: number;
  /** As the caller gives it. */
  lineHeightRaw: number;
  multiline: boolean;
  numberOfLines: number;
  setInputHeight: (height: number) => void;
};

/** Lets a field of several lines follow its text, line by line and up to its limit. */
export const generateHeight =
  ({ inputHeight, lineHeight, lineHeightRaw, multiline, numberOfLines, setInputHeight }: HeightOptions) =>
  ({ nativeEvent }: ContentSizeEvent): void => {
    const contentHeight = nativeEvent.contentSize?.height ?? lineHeightRaw;
    const lines = Math.max(1, Math.min(Math.floor(contentHeight / lineHeightRaw), numberOfLines));
    const height = lines * lineHeight;
    if (multiline && height !== inputHeight) setInputHeight(height);
  };
