export type CalendarAccess = "authorized" | "denied";

export type PhoneCalendar = {
  id: string;
  title: string;
  /** The calendar that the phone itself proposes. */
  isPrimary: boolean;
  allowsModifications: boolean;
};

export type CalendarEvent = {
  calendarId: string;
  title: string;
  /** ISO 8601, like the end. */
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
  /** Answers the event's id. */
  createEvent: (event: CalendarEvent) => Promise<string>;
  removeEvent: (id: string) => Promise<void>;
};
