/**
 * Whether the browser keeps visible content in place when content above it grows or shrinks. Not every
 * browser does.
 */
export const hasScrollAnchoring: boolean = globalThis.CSS?.supports?.("overflow-anchor", "auto") ?? false;
