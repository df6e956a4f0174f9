/**
 * The steps of the legacy onboarding wizard. Don't change these values, because the phone stores the step
 * that the user has reached.
 */
export const ONBOARDING_SCREENS = {
  HOME_WHERE: "HomeWhere",
  FAV_ACT: "FavAct",
  COMPLETE: "Complete",
} as const;

/** The labels for ratings of one to five stars. */
export const STARS_FEEDBACK = ["Poor", "Fair", "Okay", "Good", "Great"] as const;

/** The hours of the day that users can choose from to filter classes. */
export const TIME_FILTERS = [6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 20, 21] as const;

export const TIME_LABELS = {
  6: "6:00am",
  7: "7:00am",
  8: "8:00am",
  9: "9:00am",
  10: "10:00am",
  11: "11:00am",
  12: "12:00pm",
  13: "1:00pm",
  14: "2:00pm",
  15: "3:00pm",
  16: "4:00pm",
  17: "5:00pm",
  18: "6:00pm",
  19: "7:00pm",
  20: "8:00pm",
  21: "9:00pm",
} as const satisfies Record<(typeof TIME_FILTERS)[number], string>;

export const POPUPS = {
  PERSONAL_MESSAGE: {
    TITLE: "Include a Personal Message?",
    DESCRIPTION: "Would you like to include a personal message in your invitation to this activity?",
    ACCEPT_TEXT: "Yes",
    SKIP_TEXT: "No Thanks",
    NEXT_TEXT: "Continue",
    TITLE_EDIT: "Personal Message",
    EDIT_TEXT: "Change Message",
  },
  SPECIFY_TIME: {
    TITLE: "Select Specific Time?",
    DESCRIPTION: "Do you want to specify a time for when you’d like to attend this activity?",
    ACCEPT_TEXT: "Yes",
    SKIP_TEXT: "Skip And Send",
    NEXT_TEXT: "Send",
    EDIT_TEXT: "Change",
  },
} as const;
