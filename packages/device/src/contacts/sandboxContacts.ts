import type { PhoneContact } from "./types";

const createContact = (givenName: string, familyName: string, ...numbers: string[]): PhoneContact => ({
  givenName,
  familyName,
  phoneNumbers: numbers.map((number) => ({ number })),
  thumbnailPath: "",
});

/** Members of the sandbox, friends who aren't members yet, and typical other entries of an address book. */
export const sandboxContacts: PhoneContact[] = [
  createContact("Maya", "Brooks", "+1 202 555 0102"),
  createContact("Gavin", "Marsh", "(202) 555-0103"),
  createContact("Ines", "Calder", "202-555-0104", "+1 978 555 0141"),
  createContact("Theo", "Lang", "+12025550105"),
  createContact("Stella", "Frost", "1 202 555 0106"),
  createContact("Coach", "", "+1 202 555 0112"),
  createContact("Ada", "from yoga", "+1 202 555 0125"),
  createContact("Beatrix", "Lowell", "+1 978 555 0142"),
  createContact("Otis", "Greer", "+1 978 555 0143"),
  createContact("Wanda", "Pike", "+1 978 555 0144"),
  createContact("Emergency", "", "911"),
  createContact("Gym", "front desk"),
];
