/** In browsers, covered steps are removed so that screen readers don't find them. */
export const shouldDetachInactiveSteps = true;
