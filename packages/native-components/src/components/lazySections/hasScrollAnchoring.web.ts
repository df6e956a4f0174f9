/** Not every browser supports scroll anchoring. */
export const hasScrollAnchoring: boolean = globalThis.CSS?.supports?.("overflow-anchor", "auto") ?? false;
