type TippedInstructor = {
  readonly hasValidPayoutAccount: boolean | null;
  readonly urlSlug: string | null;
};

/**
 * Returns the instructor's `urlSlug`, which is needed to send a tip. Returns null if the instructor can't
 * receive money.
 */
export const getSlugIfTippable = (instructor?: TippedInstructor | null): string | null =>
  // `hasValidPayoutAccount` is null while it is unknown. The user can then still send a tip, and the server
  // rejects it if necessary.
  instructor && instructor.hasValidPayoutAccount !== false ? instructor.urlSlug : null;
