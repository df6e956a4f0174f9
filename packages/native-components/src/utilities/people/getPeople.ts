type Group<Member, Invitee> = {
  readonly members?: readonly Member[] | null;
  readonly invitees?: readonly Invitee[] | null;
};

/**
 * Returns the members of a group, followed by the people who have been invited to it. Each member also has a field `user`,
 * which contains the same record.
 */
export const getPeople = <Member extends object, Invitee>({
  group,
}: {
  group?: Group<Member, Invitee> | null;
}): ((Member & { user: Member }) | Invitee)[] => [
  ...(group?.members ?? []).map((member) => ({ ...member, user: member })),
  ...(group?.invitees ?? []),
];
