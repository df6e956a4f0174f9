/** Not every browser does it. */
export const hasScrollAnchoring: boolean = globalThis.CSS?.supports?.("overflow-anchor", "auto") ?? false;
