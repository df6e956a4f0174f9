export type PhoneContact = {
  givenName: string;
  familyName: string;
  /** The numbers as the address book holds them. */
  phoneNumbers: { number: string }[];
  /** The address of a small picture on the phone; empty without one. */
  thumbnailPath: string;
};

export type ContactsService = {
  /** The whole address book. Fails without permission. */
  getAll: () => Promise<PhoneContact[]>;
};
