/**
 * The storage key for the `urlSlug` of an instructor: the one whose link the user opened last. If the user
 * later buys a plan, this instructor gets the credit.
 */
export const REFERRED_INSTRUCTOR_KEY = "referredInstructorSlug";
