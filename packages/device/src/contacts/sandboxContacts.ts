import type { PhoneContact } from "./types";

const person = (givenName: string, familyName: string, ...numbers: string[]): PhoneContact => ({
  givenName,
  familyName,
  phoneNumbers: numbers.map((number) => ({ number })),
  thumbnailPath: "",
});

/** Members of the sandbox, friends whom nobody there knows yet, and what else an address book collects. */
export const sandboxContacts: PhoneContact[] = [
  person("Maya", "Brooks", "+1 202 555 0102"),
  person("Gavin", "Marsh", "(202) 555-0103"),
  person("Ines", "Calder", "202-555-0104", "+1 978 555 0141"),
  person("Theo", "Lang", "+12025550105"),
  person("Stella", "Frost", "1 202 555 0106"),
  person("Coach", "", "+1 202 555 0112"),
  person("Ada", "from yoga", "+1 202 555 0125"),
  person("Beatrix", "Lowell", "+1 978 555 0142"),
  person("Otis", "Greer", "+1 978 555 0143"),
  person("Wanda", "Pike", "+1 978 555 0144"),
  person("Emergency", "", "911"),
  person("Gym", "front desk"),
];
