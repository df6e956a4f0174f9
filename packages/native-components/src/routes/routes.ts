// Don't remove the file extensions of these imports. The build of the phone apps also loads this file,
// through `app/app.config.ts`, and needs them.
import {
  boolean,
  day,
  format,
  integer,
  integerField,
  internal,
  type Parameter,
  recordId,
  startTime,
  text,
  textId,
} from "./parameters.ts";

type Parameters = Readonly<Record<string, Parameter<unknown>>>;

type RouteDefinition<Params extends Parameters> = {
  /** The screen's path in links and in the browser's URL. */
  readonly path?: string;
  readonly params?: Params;
  /**
   * The parameters that identify the content of the page, such as an id. If the same page is already open,
   * the app returns to it and updates its other parameters. Otherwise, a new page opens.
   */
  readonly identity?: keyof Params | readonly (keyof Params)[];
  /** Whether the screen requires an account. Guests have to log in before the screen opens. */
  readonly needsAccount?: boolean;
  /** The parameter that contains the id of a class. Only the instructor of that class can open the screen. */
  readonly ownClass?: keyof Params;
  /** Whether this is a main screen. Main screens show the tab bar and open without an animation. */
  readonly isMain?: boolean;
};

const route = <const Params extends Parameters = Record<never, never>>(definition: RouteDefinition<Params>) =>
  definition;

/**
 * The parameters of the login and the sign-up. They contain the screen to open afterwards, and the data from
 * earlier steps.
 */
const signInParams = {
  originalRouteName: internal<string>(),
  originalParams: internal<string>(),
  mode: internal<string>(),
  phoneNumber: internal<string>(),
  verificationCode: internal<string>(),
};

const placeFilters = {
  activity: text,
  activityId: recordId,
  distance: integer,
  isDistanceOn: boolean,
  isFavorite: boolean,
};

/**
 * The weekday and the time at which a class repeats. The time has the form "HH:mm" and is in the phone's time
 * zone.
 */
export type RepeatRule = {
  readonly day: "SUNDAY" | "MONDAY" | "TUESDAY" | "WEDNESDAY" | "THURSDAY" | "FRIDAY" | "SATURDAY";
  readonly time: string;
};

/** All screens of the app. To add a parameter to a screen, declare it here. */
export const routes = {
  AddFriends: route({ path: "/addFriends", needsAccount: true }),
  BuddyPasses: route({ needsAccount: true }),
  ClassAttendees: route({ path: "/events/:id/attendees", params: { id: recordId }, identity: "id" }),
  ClassDirectMessage: route({
    path: "/events/:id/dm",
    params: { group: text, id: recordId },
    identity: "id",
    needsAccount: true,
    ownClass: "id",
  }),
  ClassSettings: route({ path: "/instructorMode/classSettings", needsAccount: true }),
  ClassViewers: route({
    path: "/events/:id/viewers",
    params: { id: recordId },
    identity: "id",
    needsAccount: true,
  }),
  ContactUs: route({ path: "/contactus" }),
  CreateClass: route({
    path: "/instructorMode/classes/create",
    params: { activityId: recordId, backTo: text, isRecurring: boolean, skillLevel: text },
    needsAccount: true,
  }),
  CreateClassActivity: route({
    path: "/instructorMode/classes/create/activity",
    params: { backTo: text, classDetailId: recordId, isRecurring: boolean },
    needsAccount: true,
  }),
  CreateClassSchedule: route({
    path: "/instructorMode/events/create",
    params: {
      capacity: integer,
      classDetailId: recordId,
      duration: integerField,
      format: text,
      googlePlaceId: text,
      hasLimitedCapacity: boolean,
      isRecurring: boolean,
      isVideoPublic: boolean,
      repeatRules: internal<readonly RepeatRule[]>(),
      skillLevel: text,
      startTime,
    },
    needsAccount: true,
  }),
  CreateClassScheduleCapacity: route({
    path: "/instructorMode/classes/create/capacity",
    params: { capacity: integer, hasLimitedCapacity: boolean, isRecurring: boolean, usedCapacity: integer },
    needsAccount: true,
  }),
  CreateClassScheduleLive: route({
    path: "/instructorMode/events/create/live",
    params: { format: text, isRecurring: boolean },
    needsAccount: true,
  }),
  CreateClassScheduleLocation: route({
    path: "/instructorMode/classes/create/location",
    params: { googlePlaceId: text, id: recordId, isRecurring: boolean },
    needsAccount: true,
  }),
  CreateClassSchedulePickDetail: route({
    path: "/instructorMode/events/create/class",
    params: { isRecurring: boolean },
    needsAccount: true,
  }),
  CreateClassScheduleRecurring: route({
    path: "/instructorMode/events/createRecurring",
    params: { repeatRules: internal<readonly RepeatRule[]>(), startTime },
    needsAccount: true,
  }),
  CreateClassScheduleRecurringNew: route({
    path: "/instructorMode/events/createRecurring/new",
    params: {
      day: text,
      index: integer,
      repeatRules: internal<readonly RepeatRule[]>(),
      startTime: integer,
      time: text,
    },
    needsAccount: true,
  }),
  CreateClassScheduleSkillLevel: route({
    path: "/instructorMode/events/create/skillLevel",
    params: { isRecurring: boolean, skillLevel: text },
    needsAccount: true,
  }),
  CreateClassSkillLevel: route({
    path: "/instructorMode/classes/create/skillLevel",
    params: { backTo: text, classDetailId: recordId, isRecurring: boolean, skillLevel: text },
    needsAccount: true,
  }),
  CreatePayoutAccount: route({ path: "/createPayoutAccount", needsAccount: true }),
  DirectMessage: route({
    path: "/users/:userId/dm",
    params: { userId: recordId },
    identity: "userId",
    needsAccount: true,
  }),
  DirectMessageSettings: route({ path: "/instructorMode/directMessageSettings", needsAccount: true }),
  DirectMessages: route({ path: "/dms", isMain: true, needsAccount: true }),
  EditInstructorActivities: route({ path: "/instructorMode/editActivities", needsAccount: true }),
  EditInstructorBio: route({ path: "/instructorMode/editBio", needsAccount: true }),
  EditInstructorInstagram: route({ path: "/instructorMode/editInstagram", needsAccount: true }),
  EditUserLocation: route({ path: "/editUserLocation", needsAccount: true }),
  EditUserName: route({ path: "/editUserName", needsAccount: true }),
  EditUserProfile: route({ path: "/editUserProfile", needsAccount: true }),
  EventProfile: route({
    path: "/events/:id",
    // `commentText` is the chat message that a guest has typed before the login.
    params: { commentText: internal<string>(), id: recordId },
    identity: "id",
  }),
  EventProfileReviews: route({ path: "/events/:id/reviews", params: { id: recordId }, identity: "id" }),
  Events: route({
    path: "/events",
    params: {
      ...placeFilters,
      endTime: integer,
      format,
      instructorId: recordId,
      isActivityHidden: boolean,
      isDateHidden: boolean,
      isDistanceHidden: boolean,
      isFormatHidden: boolean,
      isFormatOn: boolean,
      isOpenGym: boolean,
      isOpenGymHidden: boolean,
      isTimeHidden: boolean,
      isTimeOn: boolean,
      isVideoUploaded: boolean,
      selectedDate: day,
      startTime: integer,
    },
  }),
  /** The parameters filter the map of this screen. */
  Explore: route({ path: "/explore", params: { activity: text, activityId: recordId }, isMain: true }),
  Feed: route({ isMain: true, needsAccount: true }),
  FeedDetails: route({
    // `commentText` is the comment that a guest has typed before the login.
    params: { commentText: internal<string>(), id: recordId, openAddComment: internal<boolean>() },
    identity: "id",
  }),
  FriendsOfFriend: route({ params: { friendId: recordId }, identity: "friendId" }),
  GenerateStreamKey: route({
    path: "/instructorMode/events/:id/profile/generateStreamKey",
    params: { id: recordId },
    identity: "id",
    needsAccount: true,
    ownClass: "id",
  }),
  GetStarted: route({}),
  InstructorClasses: route({ path: "/instructorMode/classes", isMain: true, needsAccount: true }),
  InstructorDashboard: route({ path: "/instructorMode", isMain: true, needsAccount: true }),
  InstructorEditProfile: route({ path: "/instructorMode/editProfile", needsAccount: true }),
  InstructorEventProfile: route({
    path: "/instructorMode/events/:id/profile",
    params: { id: recordId },
    identity: "id",
    needsAccount: true,
    ownClass: "id",
  }),
  InstructorEventPublicSettings: route({
    path: "/events/:id/publicSettings",
    params: { id: recordId, isVideoPublic: boolean },
    identity: "id",
    needsAccount: true,
    ownClass: "id",
  }),
  InstructorEventStudio: route({
    params: { id: recordId },
    identity: "id",
    needsAccount: true,
    ownClass: "id",
  }),
  InstructorFollowers: route({ path: "/instructorMode/followers", needsAccount: true }),
  InstructorLeaveReview: route({
    params: { id: recordId, rating: integer },
    identity: "id",
    needsAccount: true,
  }),
  InstructorLiveStreamCompleted: route({
    path: "/events/:classId/completed",
    params: { classId: recordId },
    identity: "classId",
    needsAccount: true,
    ownClass: "classId",
  }),
  InstructorMyVideos: route({ path: "/instructorMode/videos", isMain: true, needsAccount: true }),
  InstructorProfile: route({
    path: "/i/:urlSlug",
    params: { id: recordId, urlSlug: text },
    identity: ["id", "urlSlug"],
  }),
  InstructorProfileSchedule: route({
    path: "/i/:urlSlug/schedule",
    params: { id: recordId, urlSlug: text },
    identity: ["id", "urlSlug"],
  }),
  InstructorRecentClasses: route({ path: "/instructorMode/recentClasses", needsAccount: true }),
  InstructorReferrals: route({ path: "/instructorMode/referrals", needsAccount: true }),
  InstructorReviews: route({
    path: "/instructorMode/reviews",
    params: { selectedDate: integer },
    needsAccount: true,
  }),
  InstructorSchedule: route({ path: "/instructorMode/schedule", isMain: true, needsAccount: true }),
  InstructorSettings: route({ path: "/instructorMode/settings", needsAccount: true }),
  InstructorSubscribers: route({ path: "/instructorMode/subscribers", needsAccount: true }),
  InstructorSubscriptionSettings: route({ path: "/instructorMode/subscriptionSettings", needsAccount: true }),
  InstructorTip: route({
    path: "/i/:urlSlug/donate",
    params: {
      classElapsedSeconds: integer,
      classId: recordId,
      isPlayingVODStream: boolean,
      originalParams: internal<string>(),
      originalRouteName: internal<string>(),
      urlSlug: text,
    },
    identity: "urlSlug",
    needsAccount: true,
  }),
  InstructorUploadVideo: route({
    path: "/instructorMode/uploadVideo",
    params: { activityId: recordId, skillLevel: text },
    needsAccount: true,
  }),
  InstructorUploadVideoActivity: route({ path: "/instructorMode/uploadVideoActivity", needsAccount: true }),
  InstructorUploadVideoSkillLevel: route({
    path: "/instructorMode/uploadVideoSkillLevel",
    params: { skillLevel: text },
    needsAccount: true,
  }),
  InstructorUserProfile: route({
    path: "/instructorMode/users/:id",
    params: { id: recordId },
    identity: "id",
    needsAccount: true,
  }),
  Instructors: route({ path: "/instructors", params: placeFilters }),
  Landing: route({}),
  Login: route({}),
  ManageQuickPicks: route({ path: "/manageQuickPicks", needsAccount: true }),
  ManageSubscription: route({
    path: "/manageSubscriptions/:id",
    params: { id: textId },
    identity: "id",
    needsAccount: true,
  }),
  ManageSubscriptions: route({ path: "/manageSubscriptions", needsAccount: true }),
  MonthlyTips: route({ path: "/instructorMode/tips", params: { selectedDate: integer }, needsAccount: true }),
  MySchedule: route({ path: "/mySchedule", isMain: true, needsAccount: true }),
  MySubscriptions: route({ path: "/mySubscriptions", needsAccount: true }),
  /** The current login screen. The route "Login" belongs to the legacy wizard. */
  NewLogin: route({ path: "/login", params: signInParams }),
  Notifications: route({ path: "/notifications", isMain: true, needsAccount: true }),
  OnboardingTutorial: route({}),
  PrivacySettings: route({ path: "/privacySettings", needsAccount: true }),
  ProxyLogin: route({
    path: "/proxyLogin",
    params: {
      phoneNumber: internal<string>(),
      step: internal<string>(),
      userId: integerField,
    },
    needsAccount: true,
  }),
  SelectCity: route({ params: { setCity: internal<(placeId: string) => void>() } }),
  SendBuddyPassToContact: route({ needsAccount: true }),
  Settings: route({ path: "/settings" }),
  Signup: route({ path: "/signup", params: signInParams }),
  StripeConnectRefresh: route({ needsAccount: true }),
  StripeConnectReturn: route({ needsAccount: true }),
  SubscribeToInstructor: route({
    path: "/instructors/:id/subscribe",
    params: { fromRouteName: text, id: recordId },
    identity: "id",
    needsAccount: true,
  }),
  Subscription: route({ path: "/subscriptions/:planName", params: { planName: text, urlSlug: text } }),
  SubscriptionInstructor: route({ path: "/subscriptionInstructorReferral", params: { planName: text } }),
  Subscriptions: route({ path: "/subscriptions", params: { instructorId: recordId } }),
  SuggestInstructor: route({ path: "/suggestInstructor", needsAccount: true }),
  TesvaraVenuePass: route({ path: "/tesvaraVenuePass" }),
  ThemeSettings: route({ path: "/themeSettings" }),
  /**
   * This form and `UpdateClassSchedule` need `identity`, so that each record opens in a new form. Otherwise,
   * the values of one record could be saved to another.
   */
  UpdateClass: route({
    path: "/instructorMode/classes/:id/edit",
    params: { activityId: internal<number>(), id: recordId, skillLevel: internal<string>() },
    identity: "id",
    needsAccount: true,
  }),
  UpdateClassSchedule: route({
    path: "/instructorMode/events/:id/edit",
    params: {
      capacity: internal<number>(),
      duration: internal<number | string>(),
      googlePlaceId: internal<string>(),
      hasLimitedCapacity: internal<boolean>(),
      id: recordId,
      skillLevel: internal<string>(),
      startTime: internal<number>(),
    },
    identity: "id",
    needsAccount: true,
    ownClass: "id",
  }),
  UpdateClassScheduleCapacity: route({
    path: "/instructorMode/events/:id/capacity",
    params: { capacity: integer, hasLimitedCapacity: boolean, id: recordId, usedCapacity: integer },
    identity: "id",
    needsAccount: true,
  }),
  UpdateClassScheduleSkillLevel: route({
    path: "/instructorMode/events/:id/editSkillLevel",
    params: { id: recordId, skillLevel: text },
    identity: "id",
    needsAccount: true,
  }),
  UpdatePayoutAccount: route({ path: "/updatePayoutAccount", needsAccount: true }),
  UserProfile: route({ path: "/users/:userId", params: { userId: recordId }, identity: "userId" }),
  VenueLeaveReview: route({ params: { id: recordId, rating: integer }, identity: "id", needsAccount: true }),
  VenueProfile: route({ path: "/venues/:gymId", params: { gymId: recordId }, identity: "gymId" }),
  VenueReviews: route({ params: { id: recordId }, identity: "id" }),
  VenueSchedule: route({
    path: "/venues/:id/schedule",
    params: { id: recordId, selectedDate: day },
    identity: "id",
  }),
  VenueVisitors: route({ params: { gymId: recordId }, identity: "gymId" }),
  Venues: route({ path: "/venues", params: placeFilters }),
  VersionSettings: route({}),
};

export type RouteName = keyof typeof routes;
export const routeNames = Object.keys(routes) as RouteName[];

export const isRouteName = (name: unknown): name is RouteName =>
  typeof name === "string" && Object.hasOwn(routes, name);

/** Returns the names of the parameters that identify the content of a page. */
export const getIdentityParamNames = (name: RouteName): readonly string[] =>
  [routes[name].identity ?? []].flat();

type ParamsOf<Definition> =
  Definition extends RouteDefinition<infer Params>
    ? [keyof Params] extends [never]
      ? Record<string, never>
      : { [Name in keyof Params]?: Params[Name] extends Parameter<infer Value> ? Value | null : never }
    : never;

/**
 * The parameters of all routes. Each one may be undefined, because links can leave it out. It may also be
 * null, because the server can send null, and because a link may contain an invalid id (see `parseParams`).
 */
export type RouteParams = { [Name in RouteName]: ParamsOf<(typeof routes)[Name]> | undefined };
