import { comparePeople, compareTexts } from "../../utilities/people";
import { type PeopleListEntry, ROW_HEIGHT } from "../friend";

type FriendsSection = {
  /** Whether the people in this section have an account. */
  readonly areMembers: boolean;
  readonly data: readonly PeopleListEntry[];
  readonly title: string | null;
};

type SectionsOptions = {
  friendsOnQuorvaleTitle?: string | null;
  inviteToQuorvaleTitle?: string | null;
  /** The noun in the default titles of the sections, such as "FRIEND". */
  itemName?: string;
  notOnQuorvale?: readonly PeopleListEntry[];
  onQuorvale?: readonly PeopleListEntry[];
  shouldSort?: boolean;
  showHeaders?: boolean;
};

export const HEADER_HEIGHT = 45;

const NO_PEOPLE: readonly PeopleListEntry[] = [];

const sortPeople = (
  entries: readonly PeopleListEntry[],
  getPerson: (entry: PeopleListEntry) => Omit<PeopleListEntry, "user"> | null | undefined,
) =>
  [...entries].sort((one, other) => {
    const [person, otherPerson] = [getPerson(one), getPerson(other)];
    return comparePeople(person, otherPerson) || compareTexts(person?.phoneNumber, otherPerson?.phoneNumber);
  });

/** Returns a section for people with an account and one for those without. Leaves out empty sections. */
export const getSections = ({
  friendsOnQuorvaleTitle,
  inviteToQuorvaleTitle,
  itemName = "FRIEND",
  notOnQuorvale = NO_PEOPLE,
  onQuorvale = NO_PEOPLE,
  shouldSort = false,
  showHeaders = true,
}: SectionsOptions): FriendsSection[] => {
  const getNoun = ({ length }: readonly PeopleListEntry[]) => `${itemName}${length > 1 ? "S" : ""}`;
  const getTitle = (title: string) => (showHeaders ? title : null);
  return [
    {
      areMembers: true,
      data: shouldSort ? sortPeople(onQuorvale, ({ user }) => user) : onQuorvale,
      title: getTitle(friendsOnQuorvaleTitle || `${onQuorvale.length} ${getNoun(onQuorvale)} ON QUORVALE`),
    },
    {
      areMembers: false,
      data: shouldSort ? sortPeople(notOnQuorvale, (entry) => entry) : notOnQuorvale,
      title: getTitle(inviteToQuorvaleTitle || `INVITE ${getNoun(notOnQuorvale)} TO QUORVALE`),
    },
  ].filter(({ data }) => data.length > 0);
};

/**
 * Returns the position and height of an item in the list. `index` also counts the header and footer of each
 * section.
 */
export const getItemLayout = (sections: readonly FriendsSection[] | null, index: number) => {
  let offset = 0;
  let position = index;
  for (const { data, title } of sections ?? []) {
    const headerHeight = title ? HEADER_HEIGHT : 0;
    if (position === 0) return { index, length: headerHeight, offset };
    offset += headerHeight;
    if (position <= data.length) {
      return { index, length: ROW_HEIGHT, offset: offset + (position - 1) * ROW_HEIGHT };
    }
    offset += data.length * ROW_HEIGHT;
    position -= data.length + 1;
    if (position === 0) break;
    position -= 1;
  }
  return { index, length: 0, offset };
};

/**
 * Returns whether everyone in the list is already a friend or has a pending friend request. It doesn't matter
 * who sent the request.
 */
export const getIsFriendRequestsSent = (entries: readonly PeopleListEntry[]): boolean =>
  entries.length > 0 &&
  entries.every(({ user }) => user?.isFriend || user?.friendRequest?.status === "PENDING");
