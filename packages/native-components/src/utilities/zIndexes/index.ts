export const zIndexOptions = { menu: "Menu" } as const;

/** From lowest to highest. */
const stackingOrder: readonly string[] = [zIndexOptions.menu];

export const getZIndex = (name: string): number => 100 + 25 * (stackingOrder.indexOf(name) + 1);
