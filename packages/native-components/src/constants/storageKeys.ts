/**
 * The storage key for the `urlSlug` of an instructor: the one whose link the user opened last. If the user buys a plan later,
 * that instructor gets the credit for it.
 */
export const REFERRED_INSTRUCTOR_KEY = "referredInstructorSlug";
