import { filterOutUsersWithoutNames, getFullname, getInitials } from "./names";

const ann = { firstname: " Ann ", lastname: null };
const lee = { firstname: undefined, lastname: "lee", user: null };
const nameless = { firstname: "Ann", lastname: "Lee", user: { firstname: " ", lastname: "" } };

test("reads the names of the user before those of the record", () => {
  expect([ann, lee, nameless, null].map(getFullname)).toEqual(["Ann", "lee", "", ""]);
  expect([{ firstname: "ann", lastname: "lee" }, ann, lee].map(getInitials)).toEqual(["AL", " ", "L"]);
  expect(filterOutUsersWithoutNames([ann, nameless, lee])).toEqual([ann, lee]);
});
