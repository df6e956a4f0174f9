import { sortByName } from "./rails/rails.utils";

test("sorts instructors by their names as they are written, those without one last", () => {
  const names = [
    ["anna", "Lee"],
    [null, "Ray"],
    ["Zoe", null],
    ["Zoe", "Adams"],
    ["Ben", "Lee"],
  ] as const;
  const instructors = names.map(([firstname, lastname]) => ({ user: { firstname, lastname } }));
  expect(
    sortByName([...instructors, { user: null }]).map(({ user }) => user && Object.values(user).join(" ")),
  ).toEqual(["Ben Lee", "Zoe Adams", "Zoe ", "anna Lee", " Ray", null]);
});
