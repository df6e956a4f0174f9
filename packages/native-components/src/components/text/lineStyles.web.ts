/**
 * The narrow letter spacing moves the last letter slightly out of the text element. The margin keeps browsers
 * from cutting it off.
 */
export const multiLineStyle = { overflowClipMargin: "1px" };

/**
 * The margin only works with `overflow: clip`, but React Native Web uses `hidden` for a single line.
 * `minWidth` still lets long text shrink to make room for the elements beside it.
 */
export const oneLineStyle = { ...multiLineStyle, minWidth: 0, overflow: "clip" };
