/** Whether the browser keeps visible content in place when the height of something above it changes. Not every browser does. */
export const hasScrollAnchoring: boolean = globalThis.CSS?.supports?.("overflow-anchor", "auto") ?? false;
