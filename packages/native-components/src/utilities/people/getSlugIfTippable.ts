type TippedInstructor = {
  readonly hasValidPayoutAccount: boolean | null;
  readonly urlSlug: string | null;
};

/** Returns the `urlSlug` to which a tip can be sent, or null if the instructor can't be paid. */
export const getSlugIfTippable = (instructor?: TippedInstructor | null): string | null =>
  // While `hasValidPayoutAccount` is unknown, it is null. The server then rejects the tip if necessary.
  instructor && instructor.hasValidPayoutAccount !== false ? instructor.urlSlug : null;
