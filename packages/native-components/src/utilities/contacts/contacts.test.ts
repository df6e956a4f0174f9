import { getContactEntries, getContactSections } from ".";

const createContact = (givenName: string, familyName: string, ...numbers: string[]) => ({
  familyName,
  givenName,
  phoneNumbers: numbers.map((number) => ({ number })),
  thumbnailPath: "",
});

test("lists each phone number once, under the initial of the first contact that has it", () => {
  const entries = getContactEntries([
    createContact("theo", "Lang", "+1 202 555 0105"),
    createContact("Tara", "", "(202) 555-0101"),
    createContact("Tara", "Pike", "+1 202 555 0102", "911", "+1 978 555 0141"),
    createContact("Tara again", "", "+12025550101"),
    createContact("", "Marsh", "+1 202 555 0103"),
    createContact("", "", "+1 202 555 0104"),
  ]);
  expect(
    getContactSections(entries).map(({ data, title }) => [title, ...data.map(({ name }) => name)]),
  ).toEqual([
    ["-", "Marsh"],
    ["T", "Tara Pike", "Tara Pike", "Tara", "theo Lang"],
  ]);
});
