import { randomUUID } from "node:crypto";
import { parsePhoneNumberFromString } from "libphonenumber-js";
import type { Backend, Tables } from "../../backend/backend.ts";
import { getDistance } from "../../backend/distance.ts";
import { rejectRequest } from "../../backend/rejections.ts";
import { type SortValue, sortBy } from "../../backend/sorting.ts";
import type { RegisterUserInput, UsersFeedInput, UsersFeedOrderByField } from "../../schema.generated.ts";
import { listFriendIds } from "../social/rules.ts";
import { verificationCode } from "./demoAccounts.ts";
import type { UserRow } from "./records.ts";

type User = Readonly<UserRow>;

export const maxNameLength = 30;

/** Returns the phone number in E.164 format. A number without a country code counts as a US number. */
export const parsePhoneNumber = (text: string, errorMessage = "Invalid phoneNumber provided"): string => {
  const number = parsePhoneNumberFromString(text, "US");
  return number?.isValid() ? number.number : rejectRequest(errorMessage);
};

/** Finds the member or guest with this phone number. Guests only gave their number to pay for a class. */
export const findUserByPhoneNumber = (db: Tables, phoneNumber: string): User | undefined =>
  db.users.findBy("phoneNumber", phoneNumber)[0];

/** Finds the member with this phone number. Guests are left out, because they can't sign in. */
export const findMemberByPhoneNumber = (db: Tables, phoneNumber: string): User | undefined => {
  const user = findUserByPhoneNumber(db, phoneNumber);
  return user?.isAnonymous ? undefined : user;
};

/**
 * Pretends to send a verification code to this phone number. The code is only stored, and stays valid until
 * somebody registers with the number.
 */
export const sendCode = (db: Tables, phoneNumber: string) => {
  if (!isCodeValid(db, phoneNumber, verificationCode))
    db.verificationCodes.insert({ phoneNumber, code: verificationCode });
};

export const isCodeValid = (db: Tables, phoneNumber: string, code: string | null | undefined): boolean =>
  db.verificationCodes.findBy("phoneNumber", phoneNumber).some((sent) => sent.code === code?.trim());

export const requireValidCode = (db: Tables, phoneNumber: string, code: string | null | undefined) => {
  if (!isCodeValid(db, phoneNumber, code)) rejectRequest("Invalid verificationCode provided");
};

const deleteCodes = (db: Tables, phoneNumber: string) => {
  for (const { id } of db.verificationCodes.findBy("phoneNumber", phoneNumber))
    db.verificationCodes.delete(id);
};

export const signIn = (db: Tables, user: User) => {
  const session =
    db.sessions.findBy("userId", user.id)[0] ?? db.sessions.insert({ userId: user.id, token: randomUUID() });
  return { accessToken: session.token, user };
};

type NewUser = Pick<UserRow, "firstname" | "lastname" | "email" | "phoneNumber" | "isAnonymous"> &
  Partial<UserRow>;

export const addUser = ({ db, now }: Pick<Backend, "db" | "now">, values: NewUser): User =>
  db.users.insert({
    photo: null,
    location: null,
    registeredTime: now(),
    isEmployee: false,
    isPrivate: false,
    fbid: null,
    facebookFriendIds: [],
    quickPickIds: [],
    favoriteGymIds: [],
    hasBillingAccount: false,
    hasTrialedPreviously: false,
    legacyPlanSize: null,
    groupManagerId: null,
    ...values,
  });

type Names = Pick<RegisterUserInput, "firstname" | "lastname">;

/** Returns the trimmed names. Rejects the request if one of them is empty or too long. */
export const parseNames = (input: Names): Names => {
  const firstname = input.firstname.trim() || rejectRequest("Invalid firstname provided");
  const lastname = input.lastname.trim() || rejectRequest("Invalid lastname provided");
  if (firstname.length > maxNameLength) rejectRequest("Firstname is too long");
  if (lastname.length > maxNameLength) rejectRequest("Lastname is too long");
  return { firstname, lastname };
};

export const parseEmail = (text: string): string => {
  const email = text.toLowerCase();
  return /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email) ? email : rejectRequest("Invalid email provided");
};

export const parsePersonalData = (input: Names & Pick<RegisterUserInput, "email" | "phoneNumber">) => ({
  ...parseNames(input),
  email: parseEmail(input.email),
  phoneNumber: parsePhoneNumber(input.phoneNumber),
});

/**
 * Makes an e-mail address available for a new account. Rejects the request if a member already uses it.
 * Guests lose the address, because they can't sign in anyway.
 */
export const claimEmail = (db: Tables, email: string, takenMessage = "Email already taken") => {
  for (const { id, isAnonymous } of db.users.findBy("email", email)) {
    if (!isAnonymous) rejectRequest(takenMessage);
    db.users.update(id, { email: null });
  }
};

/**
 * Creates a member's account. If a guest has the same phone number, turns the guest's account into the
 * member's account.
 */
export const registerMember = (backend: Backend, input: RegisterUserInput): User => {
  const { db } = backend;
  const personalData = parsePersonalData(input);
  const owner = findUserByPhoneNumber(db, personalData.phoneNumber);
  if (owner && !owner.isAnonymous) rejectRequest("User found");
  requireValidCode(db, personalData.phoneNumber, input.verificationCode);
  claimEmail(db, personalData.email);
  deleteCodes(db, personalData.phoneNumber);
  return owner
    ? db.users.update(owner.id, { ...personalData, isAnonymous: false, registeredTime: backend.now() })
    : addUser(backend, { ...personalData, isAnonymous: false });
};

/** Turns a guest's account into a full account. */
export const turnGuestIntoMember = (
  backend: Backend,
  phoneNumber: string,
  code: string | null | undefined,
): User => {
  const { db } = backend;
  requireValidCode(db, phoneNumber, code);
  const guest = findUserByPhoneNumber(db, phoneNumber) ?? rejectRequest("No user found");
  deleteCodes(db, phoneNumber);
  return guest.isAnonymous
    ? db.users.update(guest.id, { isAnonymous: false, registeredTime: backend.now() })
    : guest;
};

/**
 * Adds a phone number to an account that was created without one. If a guest used the number, moves the
 * guest's bookings to this account.
 */
export const addPhoneNumber = (db: Tables, user: User, phoneNumber: string) => {
  const owner = findUserByPhoneNumber(db, phoneNumber);
  if (owner?.id !== user.id && owner?.isAnonymous === false)
    rejectRequest("This phone number is already in use");
  deleteCodes(db, phoneNumber);
  if (owner?.isAnonymous) {
    for (const { id } of db.bookings.findBy("userId", owner.id)) db.bookings.update(id, { userId: user.id });
    db.users.update(owner.id, { phoneNumber: null });
  }
  db.users.update(user.id, { phoneNumber });
};

/**
 * Returns whether the search text matches the start of a word in the name. For example, "bro" finds "Maya
 * Brooks".
 */
export const doesNameMatch = (name: string, search: string): boolean =>
  ` ${name}`.toLowerCase().includes(` ${search.trim().toLowerCase()}`);

const maxNeighbors = 25;

/**
 * Returns the friends of the viewer's friends. If there are none, returns other people in the viewer's city.
 */
const listSuggestedFriendIds = (db: Tables, viewer: User | null, friendIds: Set<number>): number[] => {
  const ids = new Set([...friendIds].flatMap((id) => listFriendIds(db, id))).difference(friendIds);
  ids.delete(viewer?.id ?? 0);
  if (ids.size > 0 || !viewer?.location?.city) return [...ids];
  const { city } = viewer.location;
  const neighbors = db.users
    .all()
    .filter(({ id, location }) => location?.city === city && !friendIds.has(id));
  return neighbors.slice(0, maxNeighbors).map(({ id }) => id);
};

/** Returns the members who match the input, in the requested order. */
export const listUsers = (db: Tables, viewer: User | null, input: UsersFeedInput): User[] => {
  const friendIds = new Set(viewer && listFriendIds(db, viewer.id));
  const countCommonFriends = (user: User) =>
    listFriendIds(db, user.id).reduce((total, id) => total + (friendIds.has(id) ? 1 : 0), 0);
  const followTimes = new Map(
    db.follows
      .findBy("instructorId", input.subscribedToInstructorId)
      .map((follow) => [follow.userId, follow.createdTime]),
  );

  const search = input.search?.trim() ?? "";
  const listCandidateIds = () => {
    if (input.subscribedToInstructorId != null) return [...followTimes.keys()];
    if (input.showFacebookFriendsOnly) return viewer?.facebookFriendIds ?? [];
    if (input.showFriendsOnly) return [...friendIds];
    if (search !== "") return db.users.all().map(({ id }) => id);
    return listSuggestedFriendIds(db, viewer, friendIds);
  };
  const users = listCandidateIds()
    .map((id) => db.users.getOrThrow(id))
    .filter((user) => !user.isAnonymous && (user.id !== viewer?.id || input.subscribedToInstructorId != null))
    .filter((user) => search === "" || doesNameMatch(`${user.firstname} ${user.lastname}`, search));

  const values: Record<UsersFeedOrderByField, (user: User) => SortValue> = {
    COMMON_FRIENDS: countCommonFriends,
    FIRST_NAME: ({ firstname }) => firstname,
    FRIENDS: ({ id }) => friendIds.has(id),
    LAST_NAME: ({ lastname }) => lastname,
    PROXIMITY: ({ location }) => getDistance(viewer?.location ?? null, location),
    SUBSCRIBED_TIME: ({ id }) => followTimes.get(id) ?? null,
  };
  const orderBy = input.orderBy?.length
    ? input.orderBy
    : [{ field: "COMMON_FRIENDS", direction: "DESC" } as const];
  return sortBy(
    users,
    orderBy.map(({ field, direction }) => ({
      value: values[field],
      isDescending: (direction ?? (field === "SUBSCRIBED_TIME" ? "DESC" : "ASC")) === "DESC",
    })),
  );
};
