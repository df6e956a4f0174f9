import { getContactEntries, getContactSections } from ".";

const person = (givenName: string, familyName: string, ...numbers: string[]) => ({
  familyName,
  givenName,
  phoneNumbers: numbers.map((number) => ({ number })),
  thumbnailPath: "",
});

test("each number is listed once, below the first letter of whoever has it first", () => {
  const entries = getContactEntries([
    person("theo", "Lang", "+1 202 555 0105"),
    person("Tara", "", "(202) 555-0101"),
    person("Tara", "Pike", "+1 202 555 0102", "911", "+1 978 555 0141"),
    person("Tara again", "", "+12025550101"),
    person("", "Marsh", "+1 202 555 0103"),
    person("", "", "+1 202 555 0104"),
  ]);
  expect(
    getContactSections(entries).map(({ data, title }) => [title, ...data.map(({ name }) => name)]),
  ).toEqual([
    ["-", "Marsh"],
    ["T", "Tara Pike", "Tara Pike", "Tara", "theo Lang"],
  ]);
});
