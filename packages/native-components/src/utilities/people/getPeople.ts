type Group<Member, Invitee> = {
  readonly members?: readonly Member[] | null;
  readonly invitees?: readonly Invitee[] | null;
};

/** The members of a group, each with the account it stands for, and then the people invited to it. */
export const getPeople = <Member extends object, Invitee>({
  group,
}: {
  group?: Group<Member, Invitee> | null;
}): ((Member & { user: Member }) | Invitee)[] => [
  ...(group?.members ?? []).map((member) => ({ ...member, user: member })),
  ...(group?.invitees ?? []),
];
