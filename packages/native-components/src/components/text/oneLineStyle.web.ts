/**
 * The letters are so close together that the last one sticks out of its text, where browsers would cut it off. `minWidth` allows
 * a long text to shrink, so that the elements beside it have enough space, as on phones.
 */
export const oneLineStyle = { minWidth: 0, overflow: "clip", overflowClipMargin: "1px" };
