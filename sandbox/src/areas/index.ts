/** Combines the tables, resolvers, seeds and scheduled jobs of all areas. */

import type { Backend } from "../backend/backend.ts";
import type { SubscriptionFilters } from "../backend/events.ts";
import type { SeedContext } from "../backend/seedContext.ts";
import type { Span } from "../backend/table.ts";
import type { Resolvers } from "../schema.generated.ts";
import { createAccountsTables } from "./accounts/records.ts";
import * as accounts from "./accounts/resolvers.ts";
import { seedAccounts } from "./accounts/seed.ts";
import { createBookingTables } from "./booking/records.ts";
import * as booking from "./booking/resolvers.ts";
import { seedBooking } from "./booking/seed.ts";
import { createCheckinsTables } from "./checkins/records.ts";
import * as checkins from "./checkins/resolvers.ts";
import { seedCheckins, seedMoods } from "./checkins/seed.ts";
import { seedActivities } from "./classes/activities.ts";
import { createClassesTables } from "./classes/records.ts";
import * as classes from "./classes/resolvers.ts";
import { publishEndedClasses } from "./classes/rules.ts";
import { seedClasses, seedClassReviews } from "./classes/seed.ts";
import { createInstructorsTables } from "./instructors/records.ts";
import * as instructors from "./instructors/resolvers.ts";
import { renewInstructorSubscriptions } from "./instructors/rules.ts";
import { seedInstructors } from "./instructors/seed.ts";
import { createMessagesTables } from "./messages/records.ts";
import { sendReviewReminders } from "./messages/reminders.ts";
import * as messages from "./messages/resolvers.ts";
import { seedMessages } from "./messages/seed.ts";
import { createPlansTables } from "./plans/records.ts";
import * as plans from "./plans/resolvers.ts";
import { renewPlans } from "./plans/rules.ts";
import { seedPlans } from "./plans/seed.ts";
import { createSettingsTables } from "./settings/records.ts";
import * as settings from "./settings/resolvers.ts";
import { seedSettings } from "./settings/seed.ts";
import { createSocialTables } from "./social/records.ts";
import * as social from "./social/resolvers.ts";
import { seedFeed, seedFriendships } from "./social/seed.ts";
import { createStreamingTables } from "./streaming/records.ts";
import * as streaming from "./streaming/resolvers.ts";
import { startAndEndStreams } from "./streaming/rules.ts";
import { seedStreaming } from "./streaming/seed.ts";
import { createVenuesTables } from "./venues/records.ts";
import * as venues from "./venues/resolvers.ts";
import { seedGymReviews, seedVenues } from "./venues/seed.ts";

/**
 * Spreads the tables of the areas into one flat object, whose property names are the names that
 * rules and resolvers use on `db`, such as `db.follows` for the `follows` entry of the instructors
 * area. Table names therefore have to be unique across areas: if two areas returned the same name,
 * the later spread would replace the earlier table without an error. The return type is inferred,
 * so a table that an area adds appears here with its row type, and only a new area needs another
 * line.
 */
export const createTables = () => ({
  ...createAccountsTables(),
  ...createInstructorsTables(),
  ...createVenuesTables(),
  ...createClassesTables(),
  ...createBookingTables(),
  ...createStreamingTables(),
  ...createCheckinsTables(),
  ...createSocialTables(),
  ...createMessagesTables(),
  ...createPlansTables(),
  ...createSettingsTables(),
});

/**
 * Each value is a whole module namespace from an `import * as` line, so an area takes part through
 * the names of its exports: `resolvers` is required, and `subscriptionFilters` is optional.
 * Because it is optional, the compiler accepts a module that exports its filters under another
 * name, and they would not be found here. Areas can define fields on the same GraphQL type. The
 * instructors area, for example, adds fields to `Query` and `User`, so code that combines the
 * resolvers has to merge them type by type rather than let one area's `User` replace another's.
 */
export const areas: Record<string, { resolvers: Resolvers; subscriptionFilters?: SubscriptionFilters }> = {
  accounts,
  instructors,
  venues,
  classes,
  booking,
  streaming,
  checkins,
  social,
  messages,
  plans,
  settings,
};

/** The seeds run in this order. Each can use the records of earlier seeds. */
export const seeds: Record<string, (seedContext: SeedContext) => void> = {
  settings: seedSettings,
  activities: seedActivities,
  moods: seedMoods,
  venues: seedVenues,
  accounts: seedAccounts,
  social: seedFriendships,
  plans: seedPlans,
  instructors: seedInstructors,
  classes: seedClasses,
  booking: seedBooking,
  checkins: seedCheckins,
  streaming: seedStreaming,
  classReviews: seedClassReviews,
  gymReviews: seedGymReviews,
  feed: seedFeed,
  messages: seedMessages,
};

/**
 * Regular jobs for everything that changes with time, such as the end of a class. `span` is the time since
 * the last run, in Unix seconds.
 */
export const scheduledJobs: ((backend: Backend, span: Required<Span>) => void)[] = [
  startAndEndStreams,
  publishEndedClasses,
  sendReviewReminders,
  renewPlans,
  renewInstructorSubscriptions,
];
