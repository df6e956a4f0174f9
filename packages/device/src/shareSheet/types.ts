/** The content to share. Only some apps use the subject, such as those for e-mail. */
export type SharedText = { title: string; subject: string; message: string };

export type ShareSheetService = {
  /**
   * Opens the phone's share sheet. Resolves whatever the user chooses. On phones, the sheet may still be open
   * then.
   */
  open: (text: SharedText) => Promise<void>;
};
