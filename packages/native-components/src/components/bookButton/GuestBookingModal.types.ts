/** The result of a guest's booking, which the confirmation step needs. */
export type GuestBookingParams = {
  /** Whether the booking belongs to an account that the guest hasn't finished creating. */
  isAnonymous: boolean;
  /** The phone number as the guest typed it. */
  phoneNumber: string;
  shouldCreateAccount: boolean;
  userId: number | undefined;
};

/** The steps of a guest's booking, with their parameters. */
export type GuestSteps = { BookEventConfirmation: GuestBookingParams; BookEventNoAuth: undefined };
