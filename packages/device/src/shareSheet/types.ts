/** The content to share. Only some apps use the subject, such as those for e-mail. */
export type SharedText = { title: string; subject: string; message: string };

export type ShareSheetService = {
  /** Opens the phone's share sheet. Resolves once it has closed, whatever the user chose. */
  open: (text: SharedText) => Promise<void>;
};
