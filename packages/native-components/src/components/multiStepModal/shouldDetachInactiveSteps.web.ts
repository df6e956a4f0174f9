/** Otherwise screen readers would still find the covered steps. */
export const shouldDetachInactiveSteps = true;
