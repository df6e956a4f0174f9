type Group<Member, Invitee> = {
  readonly members?: readonly Member[] | null;
  readonly invitees?: readonly Invitee[] | null;
};

/** Returns the members of a group, each with their account as `user`, followed by the people who were invited to it. */
export const getPeople = <Member extends object, Invitee>({
  group,
}: {
  group?: Group<Member, Invitee> | null;
}): ((Member & { user: Member }) | Invitee)[] => [
  ...(group?.members ?? []).map((member) => ({ ...member, user: member })),
  ...(group?.invitees ?? []),
];
