import { useState } from "react";

/** A choice of people in the order in which they were chosen. */
export const useSelectedPeople = <Person extends { readonly id: number | string }>(
  initial?: readonly Person[] | null,
): [people: readonly Person[], actions: { setToggle: (person: Person) => void }] => {
  const [people, setPeople] = useState(initial ?? []);
  // Callers build a fresh record for every press, so only the id tells who is meant.
  const setToggle = (person: Person) =>
    setPeople((current) => {
      const others = current.filter(({ id }) => id !== person.id);
      return others.length < current.length ? others : [...current, person];
    });
  return [people, { setToggle }];
};
