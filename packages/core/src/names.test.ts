import { filterOutUsersWithoutNames, getFullname, getInitials } from "./names";

const ann = { firstname: " Ann ", lastname: null };
const lee = { firstname: undefined, lastname: "lee", user: null };
const nameless = { firstname: "Ann", lastname: "Lee", user: { firstname: " ", lastname: "" } };

test("prefers the names of the record's user, and filters out people without names", () => {
  expect([ann, lee, nameless, null].map(getFullname)).toEqual(["Ann", "lee", "", ""]);
  expect([{ firstname: "ann", lastname: "lee" }, ann, lee].map(getInitials)).toEqual(["AL", " ", "L"]);
  expect(filterOutUsersWithoutNames([ann, nameless, lee])).toEqual([ann, lee]);
});
