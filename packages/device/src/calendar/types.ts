export type CalendarAccess = "authorized" | "denied";

export type PhoneCalendar = {
  id: string;
  title: string;
  /** Whether the phone marks this calendar as the default one. */
  isPrimary: boolean;
  allowsModifications: boolean;
};

export type CalendarEvent = {
  calendarId: string;
  title: string;
  /** Start time in ISO 8601 format. `endDate` has the same format. */
  startDate: string;
  endDate: string;
  location: string;
  notes: string;
  url?: string;
};

export type CalendarService = {
  getAccess: () => Promise<CalendarAccess>;
  requestAccess: () => Promise<CalendarAccess>;
  getCalendars: () => Promise<PhoneCalendar[]>;
  /** Resolves with the event's id. */
  createEvent: (event: CalendarEvent) => Promise<string>;
  removeEvent: (id: string) => Promise<void>;
};
