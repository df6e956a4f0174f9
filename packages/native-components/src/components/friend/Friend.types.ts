import type { FriendButtonUser } from "../friendButton";

export type FriendPerson = FriendButtonUser & {
  readonly firstname: string | null;
  readonly lastname: string | null;
  readonly location?: { readonly city: string | null; readonly state: string | null } | null;
  readonly phoneNumber?: string | null;
  readonly photo: string | null;
};

/** A person in a list: a member, or a contact who can be invited. */
export type PeopleListEntry = {
  readonly firstname?: string | null;
  readonly lastname?: string | null;
  readonly otherFriendsCount?: number | null;
  readonly phoneNumber?: string | null;
  /** The photo from the phone's contacts. */
  readonly photo?: string | null;
  readonly user?: FriendPerson | null;
};
