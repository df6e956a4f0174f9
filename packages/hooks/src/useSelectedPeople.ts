import { useState } from "react";

/** Manages a selection of people. They stay in the order in which they were selected. */
export const useSelectedPeople = <Person extends { readonly id: number | string }>(
  initial?: readonly Person[] | null,
): [people: readonly Person[], actions: { setToggle: (person: Person) => void }] => {
  const [people, setPeople] = useState(initial ?? []);
  // People are compared by their id, because callers may create a new record of the same person for every press.
  const setToggle = (person: Person) =>
    setPeople((current) => {
      const others = current.filter(({ id }) => id !== person.id);
      return others.length < current.length ? others : [...current, person];
    });
  return [people, { setToggle }];
};
