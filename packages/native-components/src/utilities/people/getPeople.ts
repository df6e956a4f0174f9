type Group<Member, Invitee> = {
  readonly members?: readonly Member[] | null;
  readonly invitees?: readonly Invitee[] | null;
};

/**
 * Returns the members of a group, followed by the people who have been invited. Each member also gets a field
 * `user` with the same data.
 */
export const getPeople = <Member extends object, Invitee>({
  group,
}: {
  group?: Group<Member, Invitee> | null;
}): ((Member & { user: Member }) | Invitee)[] => [
  ...(group?.members ?? []).map((member) => ({ ...member, user: member })),
  ...(group?.invitees ?? []),
];
