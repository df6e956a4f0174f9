/** Not every browser does it. */
export const keepsSight: boolean = globalThis.CSS?.supports?.("overflow-anchor", "auto") ?? false;
