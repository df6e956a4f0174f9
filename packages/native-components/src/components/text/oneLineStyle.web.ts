/**
 * Letters stand so close that the last one reaches out of its text, where a browser would cut it off. The least width lets
 * a long text make room for what stands beside it, as it does on phones.
 */
export const oneLineStyle = { minWidth: 0, overflow: "clip", overflowClipMargin: "1px" };
