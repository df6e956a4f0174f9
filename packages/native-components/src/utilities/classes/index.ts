type Class = { readonly isActive: boolean | null; readonly isCancelled: boolean | null };

/**
 * Returns whether the class was deleted after its end, and so has no page. A class that was deleted earlier
 * counts as cancelled, and keeps its page.
 */
export const isClassDeleted = ({ isActive, isCancelled }: Class): boolean =>
  isActive === false && !isCancelled;
