import { ApolloLink } from "@apollo/client";
import { tap } from "rxjs";
import type { introspection_types } from "./schema.generated";

type Types = Omit<introspection_types, "Mutation">;
type ListFieldsOf<Type> = Type extends { fields: infer Fields }
  ? { [Name in keyof Fields]: Fields[Name] extends { type: { kind: "LIST" } } ? Name : never }[keyof Fields]
  : never;

/** All lists of the API by name, whatever type has them. Not those that a change gives: null says that it wasn't made. */
const listFields: Record<ListFieldsOf<Types[keyof Types]>, true> = {
  accessFlags: true,
  activities: true,
  amenities: true,
  attendees: true,
  backgroundImages: true,
  checkins: true,
  citiesWithoutGyms: true,
  classDetails: true,
  classReviews: true,
  classes: true,
  comments: true,
  conversations: true,
  dependents: true,
  directMessages: true,
  favoriteGyms: true,
  feed: true,
  fridayHours: true,
  friends: true,
  googlePlaces: true,
  gyms: true,
  highFives: true,
  instructorProducts: true,
  instructorSubscriptions: true,
  instructors: true,
  invitees: true,
  liveStreamCurrentViewers: true,
  liveStreamWaiters: true,
  mondayHours: true,
  moods: true,
  notifications: true,
  paymentMethods: true,
  photos: true,
  quickPicks: true,
  receivedBuddyPasses: true,
  reviews: true,
  saturdayHours: true,
  scheduledAttendees: true,
  sundayHours: true,
  taggedUsers: true,
  thursdayHours: true,
  tips: true,
  tuesdayHours: true,
  unfriended: true,
  users: true,
  videos: true,
  viewers: true,
  views: true,
  visitors: true,
  wednesdayHours: true,
};

/** A record with all its fields, as each query asks for others. */
type CompleteRecord<Name extends keyof Types> = Types[Name] extends { fields: infer Fields }
  ? Record<keyof Fields, unknown> & { __typename: Name }
  : never;

/** What null means in other fields. A record without values of its own needs an id all the same, and no stored one has 0. */
const nullDefaults: Readonly<Record<string, unknown>> = {
  classSettings: {
    __typename: "InstructorClassSettings",
    id: 0,
    noRefundWindowHours: null,
  } satisfies CompleteRecord<"InstructorClassSettings">,
  directMessageSettings: {
    __typename: "InstructorDirectMessageSettings",
    id: 0,
    includeConversations: false,
    includeEveryone: false,
    includeFollowers: false,
    includeInPersonAttendees: false,
    includeLiveStreamAttendees: false,
    includeSubscribers: false,
  } satisfies CompleteRecord<"InstructorDirectMessageSettings">,
  remainingBuddyPassCount: 0,
};

const replaceNulls = (value: unknown): void => {
  if (typeof value !== "object" || value === null) return;
  const fields = value as Record<string, unknown>;
  for (const [name, field] of Object.entries(fields)) {
    if (field === null && name in listFields) fields[name] = [];
    else if (field === null && name in nullDefaults) fields[name] = nullDefaults[name];
    else replaceNulls(field);
  }
};

/**
 * The server may send null for a list that holds nothing, and for what nobody has set yet. Screens, and the checks after a lost
 * answer, would take it for what never came: the null of a failure stays in the cache, which doesn't know of the failure.
 */
export const nullDefaultsLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    tap(({ data, errors }) => {
      if (!errors?.length) replaceNulls(data);
    }),
  ),
);
