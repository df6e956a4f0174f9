/** The content to share. Only some of the apps that the user can choose, such as mail, use the subject. */
export type SharedText = { title: string; subject: string; message: string };

export type ShareSheetService = {
  /** Opens the phone's share sheet. Resolves once it has closed, whatever the user chose. */
  open: (text: SharedText) => Promise<void>;
};
