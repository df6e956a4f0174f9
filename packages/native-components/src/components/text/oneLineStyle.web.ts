/**
 * The app's letter spacing is so narrow that the last letter extends beyond its text element, where browsers would cut it off.
 * `minWidth` allows long text to shrink, so that the elements beside it have enough space, as on phones.
 */
export const oneLineStyle = { minWidth: 0, overflow: "clip", overflowClipMargin: "1px" };
