/**
 * Stores the slug of the instructor whose link was opened last. If the user buys a plan later, that instructor gets the credit
 * for it.
 */
export const REFERRED_INSTRUCTOR_KEY = "referredInstructorSlug";
