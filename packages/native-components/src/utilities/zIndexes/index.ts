export const zIndexOptions = { menu: "Menu" } as const;

/** The layers of the app, from the lowest to the highest. */
const stackingOrder: readonly string[] = [zIndexOptions.menu];

export const getZIndex = (name: string): number => 100 + 25 * (stackingOrder.indexOf(name) + 1);
