type TippedInstructor = {
  readonly hasValidPayoutAccount: boolean | null;
  readonly urlSlug: string | null;
};

/** Whom a tip goes to, by the handle of their page. Nobody, when the instructor can't be paid. */
export const getSlugIfTippable = (instructor?: TippedInstructor | null): string | null =>
  // While that isn't known, the server will say so.
  instructor && instructor.hasValidPayoutAccount !== false ? instructor.urlSlug : null;
