import { ApolloLink } from "@apollo/client";
import { tap } from "rxjs";
import type { introspection_types } from "../schema.generated";

type Types = Omit<introspection_types, "Mutation">;
type ListFieldsOf<Type> = Type extends { fields: infer Fields }
  ? { [Name in keyof Fields]: Fields[Name] extends { type: { kind: "LIST" } } ? Name : never }[keyof Fields]
  : never;

/**
 * The names of all list fields in the API. The results of mutations are left out, because null means there
 * that the mutation has failed.
 */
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

/** The type of a default record. All fields are required, because each query selects different ones. */
type CompleteRecord<Name extends keyof Types> = Types[Name] extends { fields: infer Fields }
  ? Record<keyof Fields, unknown> & { __typename: Name }
  : never;

/**
 * The values that replace null in fields other than lists. The cache needs an id for each of these records.
 * No stored record has the id 0.
 */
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
 * Replaces null where the server means an empty list or default settings. If the response contains errors,
 * null stays. It then means that the field failed to load, and screens rely on this difference.
 */
export const createNullDefaultsLink = () =>
  new ApolloLink((operation, forward) =>
    forward(operation).pipe(
      tap(({ data, errors }) => {
        if (!errors?.length) replaceNulls(data);
      }),
    ),
  );
