/*
 * Configures GraphQL Code Generator to write the TypeScript types of the schema and its resolvers
 * into one file. A table pairs GraphQL types with record types by area, and is then flattened into
 * the `mappers` option. The generated resolver signatures use those records as parents and
 * results.
 */
import type { CodegenConfig } from "@graphql-codegen/cli";

/**
 * The record type for each GraphQL type, grouped by area. For example, resolvers return a `UserRow` for a
 * `User`. For GraphQL types that aren't listed, they return plain objects.
 */
const records = {
  accounts: { AccessFlag: "AccessFlagRow", User: "UserRow" },
  instructors: {
    Instructor: "InstructorRow",
    InstructorFavorite: "FollowRow",
    InstructorProduct: "InstructorProductRow",
    InstructorSubscription: "InstructorSubscriptionRow",
  },
  venues: { Amenity: "AmenityRow", Gym: "GymRow", Gym2: "GymRow", GymReview: "GymReviewRow" },
  classes: {
    Activity: "ActivityRow",
    Class: "ClassRow",
    ClassDetail: "ClassDetailRow",
    ClassReview: "ClassReviewRow",
    ClassSchedule: "ClassScheduleRow",
    GooglePlace: "GooglePlaceRow",
    RepeatRule: "RepeatRuleRow",
  },
  booking: {
    ClassBooking: "BookingRow",
    FriendAttendance: "BookingRow",
    PaymentMethod: "PaymentMethodRow",
    ReviewReminder: "BookingRow",
    Tip: "TipRow",
  },
  streaming: { ClassComment: "ClassCommentRow", ClassVideo: "ClassVideoRow", ClassView: "ClassViewRow" },
  checkins: { BuddyPass: "BuddyPassRow", Checkin: "CheckinRow", Mood: "MoodRow" },
  social: {
    FeedItem: "FeedItemRow",
    FeedItemComment: "FeedItemCommentRow",
    FriendRequestRecord: "FriendRequestRow",
    HighFive: "HighFiveRow",
    Share: "ShareRow",
  },
  messages: {
    ClassUpdateNote: "ClassUpdateNoteRow",
    DirectMessageConversation: "ConversationRow",
    DirectMessageRecord: "DirectMessageRow",
    Group: "GroupRow",
    Notification: "NotificationRow",
  },
  plans: { MemberSubscription: "MemberSubscriptionRow" },
  settings: { City: "CityRow", InstructorSuggestion: "InstructorSuggestionRow" },
};

/**
 * The area name becomes part of an import path, so it must match a directory under `src/areas`,
 * and `#` separates the module from the type it exports. For example, `User` under `accounts`
 * gives `["User", "./areas/accounts/records.ts#UserRow"]`.
 */
const mappers = Object.entries(records).flatMap(([area, types]) =>
  Object.entries(types).map(([type, row]) => [type, `./areas/${area}/records.ts#${row}`]),
);

/**
 * The context and mapper paths are relative to the generated file in `src`, because they end up in
 * its imports.
 */
const config: CodegenConfig = {
  schema: "../schema.graphql",
  generates: {
    "src/schema.generated.ts": {
      plugins: ["typescript", "typescript-resolvers"],
      config: {
        contextType: "./backend/context.ts#Context",
        enumsAsTypes: true,
        useTypeImports: true,
        importExtension: ".ts",
        mappers: Object.fromEntries(mappers),
      },
    },
  },
};
export default config;
