import { useState } from "react";

/** Keeps a selection of people, in the order in which they were selected. */
export const useSelectedPeople = <Person extends { readonly id: number | string }>(
  initial?: readonly Person[] | null,
): [people: readonly Person[], actions: { setToggle: (person: Person) => void }] => {
  const [people, setPeople] = useState(initial ?? []);
  // Callers create a new record for every press, so people are compared by their ID.
  const setToggle = (person: Person) =>
    setPeople((current) => {
      const others = current.filter(({ id }) => id !== person.id);
      return others.length < current.length ? others : [...current, person];
    });
  return [people, { setToggle }];
};
