/**
 * Keeps browsers from cutting off the last letter, which the narrow letter spacing moves out of the text
 * element.
 */
export const multiLineStyle = { overflowClipMargin: "1px" };

/** `minWidth` lets long text shrink to make room for the elements beside it. */
export const oneLineStyle = { ...multiLineStyle, minWidth: 0, overflow: "clip" };
