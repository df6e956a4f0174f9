type Insets = { readonly top: number; readonly bottom: number };

const MIN_BOTTOM_PADDING = 16;

export const bottomPadding = ({ insets }: { insets: Insets }): number =>
  Math.max(insets.bottom, MIN_BOTTOM_PADDING);

export const topPadding = ({ insets }: { insets: Insets }): number => insets.top;
