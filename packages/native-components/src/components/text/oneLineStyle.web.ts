/** Letters stand so close that the last one reaches out of its text, where a browser would cut it off. */
export const oneLineStyle = { overflow: "clip", overflowClipMargin: "1px" };
