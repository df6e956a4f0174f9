/**
 * Keeps browsers from cutting off the last letter, which the narrow letter spacing moves out of the text
 * element. `minWidth` lets long text shrink to make room for the elements beside it.
 */
export const oneLineStyle = { minWidth: 0, overflow: "clip", overflowClipMargin: "1px" };
