type Class = { readonly isActive: boolean | null; readonly isCancelled: boolean | null };

/**
 * Returns whether the class has a page. A class that was deleted after its end has none. A class that was
 * deleted earlier counts as cancelled, and keeps its page.
 */
export const hasClassPage = ({ isActive, isCancelled }: Class): boolean =>
  isActive !== false || isCancelled === true;
