type Insets = { readonly top: number; readonly bottom: number };

const LEAST_BOTTOM_PADDING = 16;

export const bottomPadding = ({ insets }: { insets: Insets }): number =>
  Math.max(insets.bottom, LEAST_BOTTOM_PADDING);

export const topPadding = ({ insets }: { insets: Insets }): number => insets.top;
