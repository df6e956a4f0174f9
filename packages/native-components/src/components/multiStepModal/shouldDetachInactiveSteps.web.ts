/** Otherwise a browser would go on showing the covered steps to a screen reader. */
export const shouldDetachInactiveSteps = true;
