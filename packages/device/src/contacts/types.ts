export type PhoneContact = {
  givenName: string;
  familyName: string;
  /** The phone numbers as they are written in the address book. */
  phoneNumbers: { number: string }[];
  /** URL of a small picture on the phone. Empty if the contact has none. */
  thumbnailPath: string;
};

export type ContactsService = {
  /** Returns all contacts in the address book. Rejects if the contacts permission isn't granted. */
  getAll: () => Promise<PhoneContact[]>;
};
