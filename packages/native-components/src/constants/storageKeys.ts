/**
 * The storage key for the `urlSlug` of the instructor whose link the user opened last. If the user buys a plan later, this
 * instructor gets the credit for it.
 */
export const REFERRED_INSTRUCTOR_KEY = "referredInstructorSlug";
