/** The texts that the first and the last step share. */
export const SIGNUP_TEXTS = {
  subtitle:
    "View unlimited live streams, follow instructors, and schedule classes with a Quorvale account. No credit card required.",
  title: "Create a free account to watch",
} as const;
