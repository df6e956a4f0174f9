import {
  boolean,
  day,
  format,
  integer,
  integerField,
  internal,
  type Parameter,
  plainId,
  startTime,
  text,
} from "./parameters";

type Parameters = Readonly<Record<string, Parameter<unknown>>>;

type RouteDefinition<Params extends Parameters> = {
  /** Where links and the web address find the screen. */
  readonly path?: string;
  readonly params?: Params;
  /**
   * Which parameters say what the page is about. Moving to an open page of that name starts it afresh when they
   * change; a page without an identity stays as it is and takes the new parameters.
   */
  readonly identity?: keyof Params | readonly (keyof Params)[];
  /** A main screen shows the tab bar and opens without an animation. */
  readonly isMain?: boolean;
};

const route = <const Params extends Parameters = Record<never, never>>(definition: RouteDefinition<Params>) =>
  definition;

/** Where to go after signing in, and how far the person has come. */
const signIn = {
  originalRouteName: internal<string>(),
  originalParams: internal<string>(),
  mode: internal<string>(),
  phoneNumber: internal<string>(),
  verificationCode: internal<string>(),
};

const placeFilters = {
  activity: text,
  activityId: integer,
  distance: integer,
  isDistanceOn: boolean,
  isFavorite: boolean,
};

type RepeatRule = { readonly day: string; readonly time: string };

/** Every screen of the app. To add a parameter, name it here. */
export const routes = {
  AddFriends: route({ path: "/addFriends" }),
  BuddyPasses: route({}),
  ClassAttendees: route({ path: "/events/:id/attendees", params: { id: integer }, identity: "id" }),
  ClassDirectMessage: route({ path: "/events/:id/dm", params: { id: integer }, identity: "id" }),
  ClassSettings: route({ path: "/instructorMode/classSettings" }),
  ClassViewers: route({ path: "/events/:id/viewers", params: { id: integer }, identity: "id" }),
  ContactUs: route({ path: "/contactus" }),
  CreateClass: route({
    path: "/instructorMode/classes/create",
    params: { activityId: integer, backTo: text, skillLevel: text },
  }),
  CreateClassActivity: route({
    path: "/instructorMode/classes/create/activity",
    params: { classDetailId: integer },
  }),
  CreateClassSchedule: route({
    path: "/instructorMode/events/create",
    params: {
      capacity: integer,
      classDetailId: integer,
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
  }),
  CreateClassScheduleCapacity: route({
    path: "/instructorMode/classes/create/capacity",
    params: { capacity: integer, hasLimitedCapacity: boolean, usedCapacity: integer },
  }),
  CreateClassScheduleLive: route({
    path: "/instructorMode/events/create/live",
    params: { format: text },
  }),
  CreateClassScheduleLocation: route({
    path: "/instructorMode/classes/create/location",
    params: { googlePlaceId: text, isEditing: boolean },
  }),
  CreateClassSchedulePickDetail: route({ path: "/instructorMode/events/create/class" }),
  CreateClassScheduleRecurring: route({
    path: "/instructorMode/events/createRecurring",
    params: { repeatRules: internal<readonly RepeatRule[]>(), startTime },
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
  }),
  CreateClassScheduleSkillLevel: route({
    path: "/instructorMode/events/create/skillLevel",
    params: { skillLevel: text },
  }),
  CreateClassSkillLevel: route({
    path: "/instructorMode/classes/create/skillLevel",
    params: { classDetailId: integer, skillLevel: text },
  }),
  CreatePayoutAccount: route({ path: "/createPayoutAccount" }),
  DirectMessage: route({ path: "/users/:userId/dm", params: { userId: integer }, identity: "userId" }),
  DirectMessageSettings: route({ path: "/instructorMode/directMessageSettings" }),
  DirectMessages: route({ path: "/dms", isMain: true }),
  EditInstructorActivities: route({ path: "/instructorMode/editActivities" }),
  EditInstructorBio: route({ path: "/instructorMode/editBio" }),
  EditInstructorInstagram: route({ path: "/instructorMode/editInstagram" }),
  EditUserLocation: route({ path: "/editUserLocation" }),
  EditUserName: route({ path: "/editUserName" }),
  EditUserProfile: route({ path: "/editUserProfile" }),
  EventProfile: route({ path: "/events/:id", params: { id: integer }, identity: "id" }),
  EventProfileReviews: route({ path: "/events/:id/reviews", params: { id: integer }, identity: "id" }),
  Events: route({
    path: "/events",
    params: {
      ...placeFilters,
      endTime: integer,
      format,
      instructorId: integer,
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
  Explore: route({ path: "/explore", isMain: true }),
  Feed: route({ isMain: true }),
  FeedDetails: route({ params: { id: integer }, identity: "id" }),
  FriendsOfFriend: route({ params: { friendId: integer }, identity: "friendId" }),
  GenerateStreamKey: route({
    path: "/instructorMode/events/:id/profile/generateStreamKey",
    params: { id: integer },
    identity: "id",
  }),
  GetStarted: route({}),
  InstructorClasses: route({ path: "/instructorMode/classes", isMain: true }),
  InstructorDashboard: route({ path: "/instructorMode", isMain: true }),
  InstructorEditProfile: route({ path: "/instructorMode/editProfile" }),
  InstructorEventProfile: route({
    path: "/instructorMode/events/:id/profile",
    params: { id: integer },
    identity: "id",
  }),
  InstructorEventPublicSettings: route({
    path: "/events/:id/publicSettings",
    params: { id: integer, isVideoPublic: boolean },
    identity: "id",
  }),
  InstructorEventStudio: route({ params: { id: integer }, identity: "id" }),
  InstructorFollowers: route({ path: "/instructorMode/followers" }),
  InstructorLeaveReview: route({ params: { id: integer, rating: integer }, identity: "id" }),
  InstructorLiveStreamCompleted: route({
    path: "/events/:classId/completed",
    params: { classId: integer },
    identity: "classId",
  }),
  InstructorMyVideos: route({ path: "/instructorMode/videos", isMain: true }),
  InstructorProfile: route({
    path: "/i/:urlSlug",
    params: { id: integer, urlSlug: text },
    identity: ["id", "urlSlug"],
  }),
  InstructorProfileSchedule: route({
    path: "/i/:urlSlug/schedule",
    params: { id: integer, urlSlug: text },
    identity: ["id", "urlSlug"],
  }),
  InstructorRecentClasses: route({ path: "/instructorMode/recentClasses" }),
  InstructorReferrals: route({ path: "/instructorMode/referrals" }),
  InstructorReviews: route({ path: "/instructorMode/reviews", params: { selectedDate: integer } }),
  InstructorSchedule: route({ path: "/instructorMode/schedule", isMain: true }),
  InstructorSettings: route({ path: "/instructorMode/settings" }),
  InstructorSubscribers: route({ path: "/instructorMode/subscribers" }),
  InstructorSubscriptionSettings: route({ path: "/instructorMode/subscriptionSettings" }),
  InstructorTip: route({
    path: "/i/:urlSlug/donate",
    params: {
      classElapsedSeconds: integer,
      classId: integer,
      isPlayingVODStream: boolean,
      originalParams: internal<string>(),
      originalRouteName: internal<string>(),
      urlSlug: text,
    },
    identity: "urlSlug",
  }),
  InstructorUploadVideo: route({
    path: "/instructorMode/uploadVideo",
    params: { activityId: integer, skillLevel: text },
  }),
  InstructorUploadVideoActivity: route({ path: "/instructorMode/uploadVideoActivity" }),
  InstructorUploadVideoSkillLevel: route({
    path: "/instructorMode/uploadVideoSkillLevel",
    params: { skillLevel: text },
  }),
  InstructorUserProfile: route({
    path: "/instructorMode/users/:id",
    params: { id: integer },
    identity: "id",
  }),
  Instructors: route({ path: "/instructors", params: placeFilters }),
  Landing: route({}),
  Login: route({}),
  ManageQuickPicks: route({ path: "/manageQuickPicks" }),
  ManageSubscription: route({
    path: "/manageSubscriptions/:id",
    params: { id: plainId },
    identity: "id",
  }),
  ManageSubscriptions: route({ path: "/manageSubscriptions" }),
  MonthlyTips: route({ path: "/instructorMode/tips", params: { selectedDate: integer } }),
  MySchedule: route({ path: "/mySchedule", isMain: true }),
  MySubscriptions: route({ path: "/mySubscriptions" }),
  /** The login that people use. "Login" is the older wizard. */
  NewLogin: route({ path: "/login", params: signIn }),
  Notifications: route({ path: "/notifications", isMain: true }),
  OnboardingTutorial: route({}),
  PrivacySettings: route({ path: "/privacySettings" }),
  ProxyLogin: route({
    path: "/proxyLogin",
    params: {
      phoneNumber: internal<string>(),
      step: internal<string>(),
      userId: integerField,
    },
  }),
  SelectCity: route({ params: { setCity: internal<(placeId: string) => void>() } }),
  SendBuddyPassToContact: route({}),
  Settings: route({ path: "/settings" }),
  Signup: route({ path: "/signup", params: signIn }),
  StripeConnectRefresh: route({}),
  StripeConnectReturn: route({}),
  SubscribeToInstructor: route({
    path: "/instructors/:id/subscribe",
    params: { fromRouteName: text, id: integer },
    identity: "id",
  }),
  Subscription: route({ path: "/subscriptions/:planName", params: { planName: text, urlSlug: text } }),
  SubscriptionInstructor: route({ path: "/subscriptionInstructorReferral" }),
  Subscriptions: route({ path: "/subscriptions", params: { instructorId: integer } }),
  SuggestInstructor: route({ path: "/suggestInstructor" }),
  TesvaraVenuePass: route({ path: "/tesvaraVenuePass" }),
  ThemeSettings: route({ path: "/themeSettings" }),
  /** The two editors hold what they loaded of one record: it must not be saved as another. */
  UpdateClass: route({
    path: "/instructorMode/classes/:id/edit",
    params: { activityId: integer, id: integer, skillLevel: text },
    identity: "id",
  }),
  UpdateClassSchedule: route({
    path: "/instructorMode/events/:id/edit",
    params: {
      activityId: integer,
      capacity: integer,
      duration: integerField,
      googlePlaceId: text,
      hasLimitedCapacity: boolean,
      id: integer,
      isVideoPublic: boolean,
      skillLevel: text,
      startTime,
    },
    identity: "id",
  }),
  UpdateClassScheduleCapacity: route({
    path: "/instructorMode/events/:id/capacity",
    params: { capacity: integer, hasLimitedCapacity: boolean, id: integer, usedCapacity: integer },
  }),
  UpdateClassScheduleSkillLevel: route({
    path: "/instructorMode/events/:id/editSkillLevel",
    params: { id: integer, skillLevel: text },
  }),
  UpdatePayoutAccount: route({ path: "/updatePayoutAccount" }),
  UserProfile: route({ path: "/users/:userId", params: { userId: integer }, identity: "userId" }),
  VenueLeaveReview: route({ params: { id: integer, rating: integer }, identity: "id" }),
  VenueProfile: route({ path: "/venues/:gymId", params: { gymId: integer }, identity: "gymId" }),
  VenueReviews: route({ params: { id: integer }, identity: "id" }),
  VenueSchedule: route({
    path: "/venues/:id/schedule",
    params: { id: integer, selectedDate: day },
    identity: "id",
  }),
  VenueVisitors: route({ params: { gymId: integer }, identity: "gymId" }),
  Venues: route({ path: "/venues", params: placeFilters }),
  VersionSettings: route({}),
};

export type RouteName = keyof typeof routes;
export const routeNames = Object.keys(routes) as RouteName[];

export const isRouteName = (name: unknown): name is RouteName =>
  typeof name === "string" && Object.hasOwn(routes, name);

type ParamsOf<Definition> =
  Definition extends RouteDefinition<infer Params>
    ? [keyof Params] extends [never]
      ? Record<string, never>
      : { [Name in keyof Params]?: Params[Name] extends Parameter<infer Value> ? Value | null : never }
    : never;

/** The parameters of every route. Any of them can be missing: a link may lack it, the server may send null for it. */
export type RouteParams = { [Name in RouteName]: ParamsOf<(typeof routes)[Name]> | undefined };
