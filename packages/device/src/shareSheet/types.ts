/** What is handed to the program that the person chooses; only some, such as mail, have a place for a subject. */
export type SharedText = { title: string; subject: string; message: string };

export type ShareSheetService = {
  /** Opens the phone's share sheet; done when it has closed, whatever the person chose. */
  open: (text: SharedText) => Promise<void>;
};
