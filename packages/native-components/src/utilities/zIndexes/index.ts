export const zIndexOptions = { menu: "Menu" } as const;

/** From the lowest to the highest. */
const stackingOrder: readonly string[] = [zIndexOptions.menu];

export const getZIndex = (name: string): number => 100 + 25 * (stackingOrder.indexOf(name) + 1);
