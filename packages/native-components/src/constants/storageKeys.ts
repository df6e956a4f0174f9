/** Holds the slug of the instructor whose link was opened last. A plan that is bought later credits that instructor. */
export const REFERRED_INSTRUCTOR_KEY = "referredInstructorSlug";
