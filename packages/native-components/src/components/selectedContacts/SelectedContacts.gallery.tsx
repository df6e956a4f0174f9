/*
 * Shows two rows that share one selection: the chosen people, and everyone else in add mode. A
 * press in either row passes the person to the same toggle.
 */
import { useSelectedPeople } from "@quorvale/hooks";
import type { FriendPerson } from "../friend";
import { SelectedContacts } from ".";

const people: FriendPerson[] = [
  { firstname: "Anna", id: 1, lastname: "Berg", photo: null },
  { firstname: "Ben", id: 2, lastname: "With a long name", photo: null },
  { firstname: "Theo", id: 3, lastname: "Lang", photo: null },
];

const ControlledContacts = () => {
  const [selected, { setToggle }] = useSelectedPeople(people.slice(0, 1));
  // Derived from the selection on each render, so that nobody stands in both rows. With only Anna
  // selected, Ben and Theo are left.
  const others = people.filter(({ id }) => !selected.some((person) => person.id === id));
  return (
    <>
      <SelectedContacts onRemove={setToggle} selectedContacts={selected} showAdd />
      <SelectedContacts isAddMode onRemove={setToggle} selectedContacts={others} />
    </>
  );
};

export const isFullWidth = true;

export const states = { "chosen people, and others to add": <ControlledContacts /> };
