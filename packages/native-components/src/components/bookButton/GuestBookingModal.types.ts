/** What is known of a booking once the guest has paid. */
export type GuestBookingParams = {
  /** The place was booked for an account that isn't finished. */
  isAnonymous: boolean;
  /** As the guest typed it. */
  phoneNumber: string;
  shouldCreateAccount: boolean;
  userId: number | undefined;
};

/** The steps of a guest's booking, with their parameters. */
export type GuestSteps = { BookEventConfirmation: GuestBookingParams; BookEventNoAuth: undefined };
