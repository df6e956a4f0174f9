import { useState } from "react";

/** Manages a selection of people. They stay in the order in which they were selected. */
export const useSelectedPeople = <Person extends { readonly id: number | string }>(
  initial?: readonly Person[] | null,
): [people: readonly Person[], actions: { setToggle: (person: Person) => void }] => {
  const [people, setPeople] = useState(initial ?? []);
  // Compare people by id, because callers may pass a new object for the same person.
  const setToggle = (person: Person) =>
    setPeople((current) => {
      const others = current.filter(({ id }) => id !== person.id);
      return others.length < current.length ? others : [...current, person];
    });
  return [people, { setToggle }];
};
