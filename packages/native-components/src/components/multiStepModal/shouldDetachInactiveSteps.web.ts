/** In browsers, covered steps are detached so that screen readers don't find them. */
export const shouldDetachInactiveSteps = true;
