/*
 * Sends an example request for each root field of the GraphQL schema to one in-process backend,
 * then lets two friends and a stranger talk to a running sandbox. The setup code picks suitable
 * records from the seed data, and the tables hold functions that build requests from their ids.
 * The first test opens the subscriptions, runs queries and then mutations one at a time, and
 * finally checks that each subscription received an event. Since the backend is shared, the order
 * of the table entries matters: many mutations use records or states that earlier ones left
 * behind. The second test starts its own sandbox and doesn't touch this backend.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { setTimeout } from "node:timers/promises";
import { type ExecutionResult, graphql, isObjectType, parse, subscribe } from "graphql";
import { type DemoAccount, getDemoUserId, isDemoUser } from "./areas/accounts/demoAccounts.ts";
import { signIn } from "./areas/accounts/rules.ts";
import { confirmPayoutAccount } from "./areas/instructors/rules.ts";
import { listFriendIds, sendFriendRequest } from "./areas/social/rules.ts";
import { createBackend } from "./backend/backend.ts";
import { createContext } from "./backend/context.ts";
import { day, hour, minute } from "./backend/time.ts";
import { connectToBackend } from "./control.ts";
import { startSandbox } from "./index.ts";
import { schemaText } from "./server/graphql.ts";
import { createSchema } from "./server/schema.ts";
import { createClient } from "./testClient.ts";

/**
 * Shared by the setup code and the first test, and never reset between examples.
 */
const backend = createBackend("contract");
const { db } = backend;
/**
 * Read once at load, in seconds. The start and end times in the examples are offsets from this
 * value, for example `now + 2 * day` is 172,800 seconds later.
 */
const now = backend.now();

/**
 * Fails on null as well as undefined, but lets 0, false and "" through. During setup a failure
 * stops the whole file; inside an example function it fails just that example.
 */
const requireRecord = <Value>(value: Value | undefined): Value =>
  value ?? assert.fail("The seed data lacks a record that this test needs");
/** Returns the id of the newest record, which an earlier example has created. */
const getLatestId = (table: "checkins" | "classDetails" | "friendRequests" | "instructorSubscriptions") =>
  Math.max(...db[table].all().map(({ id }) => id));

const memberId = getDemoUserId("member");
const instructorId = getDemoUserId("instructor");
const newInstructorId = getDemoUserId("newInstructor");
const newcomerId = getDemoUserId("newcomer");
/**
 * Picked before any example runs, so users that the mutations register later can't become the
 * stranger.
 */
const strangerId = requireRecord(db.users.all().at(-1)).id;

/**
 * Cancelled classes are left out because the examples go on to book, update, stream and cancel the
 * classes chosen from this list.
 */
const upcomingClasses = db.classes.all({ from: now + day }).filter(({ isCancelled }) => !isCancelled);
const upcomingStreams = upcomingClasses.filter(
  (row) => row.instructorId === instructorId && row.format === "LIVE_STREAM",
);
/**
 * Four different classes, so that cancelling, deleting or ending the repetition of one doesn't
 * spoil the examples that use another.
 */
const [streamId, cancelledId, deletedId, repeatedId] = upcomingStreams.map(({ id }) => id);
// Brings the class close to its start for the live stream examples: it begins in 60 seconds and
// ends after 3,600, so it lasts 59 minutes. The lists above are already built, so the change
// doesn't affect which classes were picked.
db.classes.update(requireRecord(streamId), { startTime: now + minute, endTime: now + hour });
/**
 * Takes the instructor's last class that has a stream end time and at least one booking. The
 * booking matters because classScheduledAttendeesFeed has no expected values, and an empty list of
 * attendees would fail it.
 */
const recordingId = requireRecord(
  db.classes
    .findBy("instructorId", instructorId)
    .findLast(
      ({ id, liveStreamEndTime }) => liveStreamEndTime && db.bookings.findBy("classId", id).length > 0,
    ),
).id;
/**
 * The member buys this class first and a guest buys it next. So it needs a drop-in price other
 * than null or 0, a limited capacity, and no existing booking by the member.
 */
const paidClassId = requireRecord(
  upcomingClasses.find(({ id, dropInPrice, totalCapacity }) => {
    const bookings = db.bookings.findBy("classId", id);
    // Keeps two places free for the two purchases. With a capacity of 10, a class with 8 bookings
    // passes (8 + 2 = 10) and one with 9 doesn't.
    const hasPlaces = totalCapacity !== null && bookings.length + 2 <= totalCapacity;
    return dropInPrice && hasPlaces && bookings.every(({ userId }) => userId !== memberId);
  }),
).id;
const gymId = requireRecord(
  db.gyms.all().find(({ isOpen, monthlyVisits }) => isOpen && monthlyVisits === -1),
).id;
const productId = requireRecord(db.instructorProducts.findBy("instructorId", instructorId)[0]).id;
/**
 * Guests and the newcomer must be able to see this item, so its check-in must be open to everyone
 * and its owner's account must not be private. Demo users are excluded because the mutations
 * change their accounts, for example with markAccountAsPrivate.
 */
const feedItemId = requireRecord(
  db.feedItems.all().findLast(({ userId, checkinId }) => {
    // A feed item whose check-in is missing counts as not public, while a missing owner throws.
    const isPublic =
      db.checkins.get(checkinId)?.privacy === "EVERYONE" && !db.users.getOrThrow(userId).isPrivate;
    return isPublic && !isDemoUser(userId);
  }),
).id;
const activityId = requireRecord(db.activities.all()[0]).id;
const googlePlaceId = requireRecord(db.googlePlaces.all()[0]).id;

/**
 * registerAnonymousUser later sends the same phone number, which is how it finds the guest that
 * purchaseClassAsGuest created. Change both together.
 */
const guest = 'firstname: "Gil", lastname: "Guest", phoneNumber: "+14155550111"';
const verificationCode = 'verificationCode: "12345"';
const photo = 'photo: "/9j/4AAQ"';
const card = 'paymentMethodId: "pm_card_visa"';
const texts = 'description: "Fun", equipmentNeeded: "Mat", skillLevel: ALL_LEVELS';
const messageSettings =
  "includeFollowers: true, includeSubscribers: true, includeConversations: true, includeInPersonAttendees: true, includeLiveStreamAttendees: true";

/**
 * An example request for a field: the account, the arguments and selected fields, and the expected values. If
 * no values are expected, the result must not contain null or an empty list.
 */
type Example = [DemoAccount | null, string, ...unknown[]];
/**
 * The keys are the names of root fields. The values are functions so that ids are looked up just
 * before the request is sent. Plain arrays would be built at load, before the earlier examples
 * have created their records.
 */
type Examples = Record<string, () => Example>;

/**
 * The examples run in this order and in the same backend. So they can use the records of earlier examples.
 */
const queries: Examples = {
  // Without expected values, this also requires that the member has at least one friend and one
  // instructor subscription in the seed data, because an empty list fails the check.
  user: () => [
    "member",
    `(input: { id: ${memberId} }) { email friends { id } instructorSubscriptions { id } }`,
  ],
  userByPhoneNumber: () => [null, '(input: { phoneNumber: "+12025550102" }) { id }', memberId],
  usersFeed: () => ["member", '(input: { search: "ma" }) { users { id } total }'],
  accessFlags: () => [null, "(input: {}) { id token }"],
  instructor: () => [null, `(input: { id: ${instructorId} }) { subscribersTotal activities { id } }`],
  instructorByUrlSlug: () => [null, '(input: { urlSlug: "inescalder4" }) { id }', instructorId],
  instructorsFeed: () => ["member", "(input: { isFavorite: true }) { instructors { id } total }"],
  instructorSubscriptionsFeed: () => [
    "instructor",
    `(input: { productId: ${productId} }) { instructorSubscriptions { user { firstname } } total }`,
  ],
  gym: () => ["member", `(id: ${gymId}, lat: 38.9, long: -77) { distance reviews { id } remainingVisits }`],
  gymsFeed: () => [null, "(input: { lat: 38.9, long: -77, withinDistance: 5 }) { gyms { distance } }"],
  class: () => [null, `(input: { id: ${recordingId} }) { instructor2 { id } videos { duration } }`],
  classesFeed: () => ["member", "(input: { onlyMySchedule: true }) { classes { id } total }"],
  classReviewsFeed: () => ["instructor", "(input: {}) { classReviews { user { id } } total }"],
  classScheduledAttendeesFeed: () => [
    null,
    `(input: { classId: ${recordingId} }) { scheduledAttendees { user { id } } total }`,
  ],
  // Selects just the total, so a class without no-shows passes too: 0 is neither null nor an empty
  // list.
  classNoShowsFeed: () => ["instructor", `(input: { classId: ${recordingId} }) { total }`],
  classDetails: () => ["instructor", "{ id name }"],
  classDetail: () => [
    "instructor",
    `(input: { id: ${requireRecord(db.classDetails.findBy("instructorId", instructorId)[0]).id} }) { name }`,
  ],
  activity: () => [null, `(input: { id: ${activityId} }) { name icon }`],
  activities: () => [null, "{ id name }"],
  googlePlace: () => [null, `(input: { googlePlaceId: "${googlePlaceId}" }) { name lat }`],
  googlePlaces: () => [null, '(input: { search: "park" }) { id }'],
  tipsFeed: () => ["instructor", "(input: {}) { tips { user { id } } total amountTotal }"],
  classViewersFeed: () => [
    "instructor",
    `(input: { classId: ${recordingId} }) { viewers { user { id } views { viewedTime } } total }`,
  ],
  checkinsFeed: () => [
    "member",
    "(input: { isMine: true, isPublished: true }) { checkins { gym { name } } }",
  ],
  moods: () => [null, "(input: {}) { emoji }"],
  feedFeed: () => ["member", "(input: { showFriendsOnly: true }) { feed { id } total }"],
  feedItem: () => [null, `(input: { id: ${feedItemId} }) { checkin { user { firstname } } }`],
  directMessagesFeed: () => ["instructor", "(input: {}) { directMessages { message } total }"],
  directMessageConversationsFeed: () => [
    "member",
    "(input: {}) { conversations { latestMessage { sender { id } } } total }",
  ],
  notificationsFeed: () => ["member", "(input: { showSeen: true }) { notifications { createdTime } }"],
  // A single expected value means that the search must find exactly one city. A second match would
  // add another value to the flattened result.
  citiesWithoutGyms: () => [null, '(input: { search: "bos" }) { city }', "Boston"],
};

const mutations: Examples = {
  // The spaces are part of the example. The next two examples send the same digits without them.
  sendVerificationCode: () => [null, '(input: { phoneNumber: "415 555 0110" })', true],
  checkVerificationCode: () => [null, `(input: { phoneNumber: "4155550110", ${verificationCode} })`, true],
  registerUser: () => [
    null,
    `(input: { email: "r@example.com", firstname: "R", lastname: "S", phoneNumber: "4155550110", ${verificationCode} }) { accessToken }`,
  ],
  // This is the member's number from userByPhoneNumber, here without the +1 prefix.
  login: () => [null, `(input: { phoneNumber: "2025550102", ${verificationCode} }) { accessToken }`],
  proxyLogin: () => ["staff", `(input: { userId: ${memberId}, ${verificationCode} }) { accessToken }`],
  createBillingAccount: () => ["newcomer", "{ hasBillingAccount }", true],
  // The expected values follow the order of the selected fields. Two values also mean that this
  // card is the newcomer's only payment method, since a second one would add two more.
  addPaymentMethod: () => [
    "newcomer",
    `(input: { ${card}, setAsDefault: true }) { paymentMethods { cardBrand isDefault } }`,
    "visa",
    true,
  ],

  addInstructorToFavorites: () => [
    "newcomer",
    `(input: { instructorId: ${instructorId} }) { isFavorite }`,
    true,
  ],
  removeInstructorFromFavorites: () => [
    "newcomer",
    `(input: { instructorId: ${instructorId} }) { isFavorite }`,
    false,
  ],
  reviewInstructor: () => [
    "newcomer",
    `(input: { id: ${instructorId}, rating: 5, comment: "" }) { hasReviewed }`,
    true,
  ],
  // Creates the subscription that the next two examples cancel and renew. They find it as the one
  // with the highest id, so no example in between may create another.
  subscribeToInstructor: () => [
    "newcomer",
    `(input: { productId: ${productId}, ${card} }) { hasInstructorSubscription(instructorId: ${instructorId}) }`,
    true,
  ],
  cancelInstructorSubscription: () => [
    "newcomer",
    `(input: { subscriptionId: ${getLatestId("instructorSubscriptions")} }) { instructorSubscriptions { cancelsAtPeriodEnd } }`,
    true,
  ],
  renewInstructorSubscription: () => [
    "newcomer",
    `(input: { subscriptionId: ${getLatestId("instructorSubscriptions")} }) { instructorSubscriptions { cancelsAtPeriodEnd } }`,
    false,
  ],
  createPayoutAccountLink: () => [
    "newInstructor",
    '(input: { countryCode: US, refreshUrl: "https://a.test", returnUrl: "https://a.test" }) { link }',
  ],
  // The payout account is confirmed by a direct call into the backend's rules, after
  // createPayoutAccountLink and before the request for the product is sent.
  createInstructorProduct: () => {
    confirmPayoutAccount(backend, newInstructorId);
    // Prices go in as whole units and come back in hundredths: 12.5 becomes 1250, and in the next
    // example 20 becomes 2000.
    return ["newInstructor", '(input: { name: "a", price: 12.5 }) { instructorProducts { price } }', 1250];
  },
  updateInstructorProductPrice: () => [
    "instructor",
    `(input: { productId: ${productId}, price: 20 }) { instructorProducts { price } }`,
    2000,
  ],
  // Expecting exactly one id shows that the given list replaces the instructor's activities and
  // isn't added to them.
  updateInstructorActivities: () => [
    "instructor",
    `(input: { activityIds: [${activityId}] }) { instructor { activities { id } } }`,
    activityId,
  ],
  updateInstructorBio: () => ["instructor", '(input: { instructorBio: "Hi" }) { instructor { bio } }', "Hi"],
  updateInstructorInstagram: () => [
    "instructor",
    '(input: { instagramUsername: "ines" }) { instructor { instagramUsername } }',
    "ines",
  ],
  updateInstructorClassSettings: () => [
    "instructor",
    "(input: { noRefundWindowHours: 12 }) { instructor { classSettings { noRefundWindowHours } } }",
    12,
  ],

  addGymToFavorites: () => ["newcomer", `(gymId: ${gymId}) { isFavorite }`, true],
  removeGymFromFavorites: () => ["newcomer", `(gymId: ${gymId}) { isFavorite }`, false],
  reviewGym: () => ["newcomer", `(input: { id: ${gymId}, rating: 4, comment: "" }) { hasReviewed }`, true],

  // Starts a chain that runs up to deleteClassDetail. Each step refers to the newest class detail,
  // so creating another one in between would redirect the later steps.
  createClassDetail: () => [
    "instructor",
    `(input: { name: "Flow", ${photo}, description: "Slow", activityId: ${activityId} }) { name photo }`,
  ],
  updateClassDetail: () => [
    "instructor",
    `(input: { id: ${getLatestId("classDetails")}, name: "Flow 2", description: "Slow", activityId: ${activityId} }) { name }`,
    "Flow 2",
  ],
  // The request contains no name. The class takes it from its class detail, which
  // updateClassDetail has just renamed to "Flow 2". The status is BEFORE because the class starts
  // a day from now.
  createClass: () => [
    "instructor",
    `(input: { classDetailId: ${getLatestId("classDetails")}, format: LIVE_STREAM, startTime: ${now + day}, duration: 30, ${texts}, hasLimitedCapacity: false, isVideoPublic: true }) { name status }`,
    "Flow 2",
    "BEFORE",
  ],
  createClassSchedule: () => [
    "instructor",
    `(input: { classDetailId: ${getLatestId("classDetails")}, format: LIVE_STREAM, repeatRules: [{ day: MONDAY, time: "07:30" }], startTime: ${now + day}, duration: 30, ${texts}, hasLimitedCapacity: false }) { id }`,
  ],
  // Must stay after createClass and createClassSchedule, which still need the class detail.
  deleteClassDetail: () => [
    "instructor",
    `(input: { id: ${getLatestId("classDetails")} }) { isActive }`,
    false,
  ],
  updateClass: () => [
    "instructor",
    `(input: { id: ${cancelledId}, name: "New", ${texts}, startTime: ${now + 2 * day}, duration: 45, hasLimitedCapacity: false }) { name }`,
    "New",
  ],
  // Uses the class that updateClass has just changed, so the update has to come first.
  cancelClass: () => [
    "instructor",
    `(input: { id: ${cancelledId}, note: "Sorry" }) { isCancelled cancellationNote }`,
    true,
    "Sorry",
  ],
  cancelClassRepeatRule: () => [
    "instructor",
    `(input: { id: ${db.classes.getOrThrow(requireRecord(repeatedId)).repeatRuleId}, endingTime: ${now + 9 * day} }) { day time }`,
  ],
  deleteClass: () => ["instructor", `(input: { id: ${deletedId} }) { isActive }`, false],
  leaveClassReview: () => [
    "newcomer",
    `(input: { classId: ${recordingId}, classRating: 5 }) { hasReviewed review { rating } }`,
    true,
    5,
  ],
  addActivityToQuickPicks: () => ["newcomer", `(activityId: ${activityId}) { isQuickPick }`, true],
  removeActivityFromQuickPicks: () => ["newcomer", `(activityId: ${activityId}) { isQuickPick }`, false],

  addClassToSchedule: () => [
    "newcomer",
    `(input: { id: ${streamId}, calendarEventId: "e1" }) { isAttending calendarEventId }`,
    true,
    "e1",
  ],
  removeClassFromSchedule: () => ["newcomer", `(input: { id: ${streamId} }) { isAttending }`, false],
  starClass: () => ["newcomer", `(input: { classId: ${recordingId} }) { isStarred }`, true],
  unstarClass: () => ["newcomer", `(input: { classId: ${recordingId} }) { isStarred }`, false],
  // Takes the first of the two places that the choice of `paidClassId` keeps free. The guest in
  // the next example takes the second.
  purchaseClass: () => ["member", `(input: { id: ${paidClassId}, ${card} }) { isAttending }`, true],
  purchaseClassAsGuest: () => [
    null,
    `(input: { id: ${paidClassId}, ${card}, email: "gil@example.com", ${guest}, shouldSendVerificationCode: true }) { user { isAnonymous } }`,
    true,
  ],
  // Turns the guest of the previous example into a registered user, so `isAnonymous` goes from
  // true to false.
  registerAnonymousUser: () => [
    null,
    `(input: { phoneNumber: "+14155550111", ${verificationCode} }) { user { isAnonymous } }`,
    false,
  ],

  // The examples up to endLiveStream play one stream from start to end on the same class. The tip,
  // the viewer and the comment belong between those two.
  createLiveStream: () => ["instructor", `(input: { classId: ${streamId} }) { isLiveNow streamKey }`],
  // Unlike product prices, the amount of a tip comes back as it was sent: 5 stays 5.
  leaveTip: () => [
    "member",
    `(input: { instructorId: ${instructorId}, amount: 5, ${card}, classId: ${streamId}, classElapsedSeconds: 3 }) { amount }`,
    5,
  ],
  // Sent without an account, so the answer must contain an id for the anonymous viewer.
  setVideoViewStatus: () => [
    null,
    `(input: { classId: ${streamId}, status: WATCHING }) { anonymousUserId class { liveStreamCurrentViewersTotal } }`,
  ],
  leaveCommentOnVideo: () => [
    "member",
    `(input: { id: ${streamId}, comment: "Hello", elapsedSeconds: 5 }) { comments { user { id } } }`,
  ],
  endLiveStream: () => ["instructor", `(input: { classId: ${streamId} }) { isLiveNow }`, false],
  markClassVideosAsPrivate: () => ["instructor", `(input: { id: ${streamId} }) { isVideoPublic }`, false],
  markClassVideosAsPublic: () => ["instructor", `(input: { id: ${streamId} }) { isVideoPublic }`, true],

  // Creates an unpublished check-in. The following examples fill it in through the highest
  // check-in id, until publishCheckin changes `isPublished` to true.
  checkin: () => [
    "member",
    `(input: { gymId: ${gymId}, dependentIds: [], onlyDependents: false }) { isPublished user { id } }`,
    false,
    memberId,
  ],
  updateCheckinActivities: () => [
    "member",
    `(input: { id: ${getLatestId("checkins")}, activityIds: [${activityId}] }) { activities { id } }`,
    activityId,
  ],
  updateCheckinComment: () => [
    "member",
    `(input: { id: ${getLatestId("checkins")}, comment: "Wow" }) { comment }`,
    "Wow",
  ],
  updateCheckinMood: () => [
    "member",
    `(input: { id: ${getLatestId("checkins")}, moodId: 1 }) { mood { emoji } }`,
  ],
  updateCheckinPrivacy: () => [
    "member",
    `(input: { id: ${getLatestId("checkins")}, isPrivate: true }) { isPrivate privacy }`,
    true,
    "ONLY_ME",
  ],
  updateCheckinTaggedUsers: () => [
    "member",
    `(input: { id: ${getLatestId("checkins")}, userIds: [${listFriendIds(db, memberId)[0]}] }) { taggedUsers { id } }`,
  ],
  uploadCheckinPhoto: () => ["member", `(input: { id: ${getLatestId("checkins")}, ${photo} }) { photos }`],
  publishCheckin: () => ["member", `(input: { id: ${getLatestId("checkins")} }) { isPublished }`, true],
  sendBuddyPass: () => ["member", '(input: { phoneNumber: "+14155550112" }) { id }'],

  // Both statuses are PENDING: the first belongs to the new request, the second is the same state
  // seen through the recipient.
  sendFriendRequests: () => [
    "newcomer",
    `(input: { recipientIds: [${memberId}] }) { status recipient { friendRequest { status } } }`,
    "PENDING",
    "PENDING",
  ],
  acceptFriendRequest: () => [
    "member",
    `(input: { id: ${getLatestId("friendRequests")} }) { status sender { isFriend } }`,
    "ACCEPTED",
    true,
  ],
  // Ends the friendship that the previous example began, so that declineFriendRequest can send a
  // new request between the same two users.
  unfriend: () => ["member", `(input: { userId: ${newcomerId} }) { isFriend }`, false],
  // Needs a pending request, which it creates by calling the rule directly while the example is
  // being built. The recipient is the stranger, so the request doesn't get in the way of those
  // between the newcomer and the member.
  cancelFriendRequest: () => [
    "newcomer",
    `(input: { id: ${sendFriendRequest(backend, newcomerId, strangerId)?.id} }) { status }`,
    "CANCELLED",
  ],
  declineFriendRequest: () => [
    "member",
    `(input: { id: ${sendFriendRequest(backend, newcomerId, memberId)?.id} }) { status }`,
    "DECLINED",
  ],
  linkFacebookAccount: () => ["newcomer", '(input: { accessToken: "token" }) { fbid }'],
  highFiveFeedItem: () => [
    "newcomer",
    `(input: { feedItemId: ${feedItemId} }) { highFives { user { id } } }`,
  ],
  removeHighFiveFromFeedItem: () => ["newcomer", `(input: { feedItemId: ${feedItemId} }) { id }`],
  addCommentToFeedItem: () => [
    "newcomer",
    `(input: { feedItemId: ${feedItemId}, comment: "Wow" }) { comments { comment } }`,
  ],
  // Looks up the comment when the example runs, after addCommentToFeedItem has made sure that the
  // newcomer has one.
  removeCommentFromFeedItem: () => [
    "newcomer",
    `(input: { id: ${requireRecord(db.feedItemComments.findBy("userId", newcomerId)[0]).id} }) { id }`,
  ],
  reportFeedItem: () => ["newcomer", `(input: { id: ${feedItemId} }) { isReported }`, true],

  sendDirectMessage: () => [
    "instructor",
    `(input: { userId: ${memberId}, message: "Hi" }) { message recipient { id } }`,
    "Hi",
    memberId,
  ],
  // The newcomer has already reviewed this class in leaveClassReview. The list of sent messages
  // must not be empty.
  sendDirectMessageToClass: () => [
    "instructor",
    `(input: { classId: ${recordingId}, group: REVIEWS, message: "Thanks" }) { directMessages { id } }`,
  ],
  markDirectMessagesAsSeen: () => [
    "member",
    `(input: { ids: [${requireRecord(db.directMessages.findBy("recipientId", memberId).at(-1)).id}] }) { seenTime }`,
  ],
  blockDirectMessage: () => [
    "member",
    `(input: { userId: ${instructorId} }) { canDirectMessage directMessageBlockedBy { id } }`,
    false,
    memberId,
  ],
  // Null is listed as an expected value here because the check without expected values would
  // refuse it. Unblocking also has to come before reporting, so that the next example sees
  // `canDirectMessage` change from true to false.
  unblockDirectMessage: () => [
    "member",
    `(input: { userId: ${instructorId} }) { canDirectMessage directMessageBlockedBy { id } }`,
    true,
    null,
  ],
  reportDirectMessage: () => [
    "member",
    `(input: { userId: ${instructorId} }) { canDirectMessage directMessageReportedBy { id } }`,
    false,
    memberId,
  ],
  updateInstructorDirectMessageSettings: () => [
    "instructor",
    `(input: { includeEveryone: true, ${messageSettings} }) { instructor { directMessageSettings { includeEveryone } } }`,
    true,
  ],
  markNotificationsAsSeen: () => [
    "member",
    `(input: { ids: [${requireRecord(db.notifications.findBy("userId", memberId).at(-1)).id}] }) { seenTime }`,
  ],

  subscribe: () => [
    "newcomer",
    "(input: { plan: VIRTUAL }) { subscription { plan status } }",
    "VIRTUAL",
    "trialing",
  ],
  // The lone null is a real expectation: after an immediate cancellation, the user has no
  // subscription.
  cancelSubscription: () => [
    "newcomer",
    "(input: { cancelImmediately: true }) { subscription { id } }",
    null,
  ],
  addGroupDependent: () => [
    "manager",
    '(input: { dependentEmail: "gil@example.com" }) { dependents { id } }',
  ],
  // Finds the guest by the email address from purchaseClassAsGuest, which the previous example
  // added to the group. The result must not be an empty list, so the manager needs another
  // dependent who remains.
  removeGroupDependent: () => [
    "manager",
    `(input: { dependentId: ${requireRecord(db.users.findBy("email", "gil@example.com")[0]).id} }) { dependents { id } }`,
  ],

  updateUserName: () => ["member", '(input: { firstname: "May", lastname: "B" }) { firstname }', "May"],
  updateUserLocation: () => [
    "member",
    '(input: { city: "Boston", state: "MA", lat: 42.36, long: -71.06 }) { location { city } }',
    "Boston",
  ],
  uploadUserPhoto: () => ["member", `(input: { ${photo} }) { photo }`],
  markAccountAsPrivate: () => ["member", "{ isPrivate }", true],
  markAccountAsPublic: () => ["member", "{ isPrivate }", false],
  suggestInstructor: () => ["member", '(input: { firstname: "A", lastname: "B" }) { id }'],
};

/** The mutations above trigger all these events. */
const subscriptions: Examples = {
  // These functions are called before the first query, so they can use ids from the setup code but
  // not ids that a mutation creates.
  userPrivacyUpdated: () => ["newcomer", "{ isPrivate }"],
  instructorPayoutAccountUpdated: () => ["newInstructor", "{ hasValidPayoutAccount }"],
  classAdded: () => ["instructor", "{ name }"],
  classOver: () => ["newcomer", "{ endTime }"],
  classScheduledAttendeesUpdated: () => ["member", "{ scheduledAttendees { id } }"],
  liveStreamStatusUpdated: () => ["newcomer", `(input: { classId: ${streamId} }) { muxLiveStreamStatus }`],
  classComment: () => ["newcomer", `(input: { classId: ${streamId} }) { comments { id } }`],
  newCheckin: () => ["member", "{ id }"],
  buddyPassSent: () => ["member", "{ remainingBuddyPassCount }"],
  friendRequestAccepted: () => ["newcomer", "{ recipient { id } }"],
  unfriended: () => ["newcomer", "{ id }"],
  feedItemAdded: () => ["member", "{ checkin { id } }"],
  feedItemCommentsUpdated: () => [null, "{ id }"],
  feedItemHighFivesUpdated: () => [null, "{ id }"],
  reportedFeedItem: () => ["member", "{ isReported }"],
  directMessageSent: () => ["member", `(input: { userId: ${memberId} }) { sender { id } }`],
  newNotification: () => ["member", "{ createdTime }"],
  removeNotification: () => ["instructor", "{ id }"],
};

const schema = createSchema(schemaText);

/**
 * Joins the kind, the field name and the rest of the example into one operation. For example,
 * "mutation", "addGymToFavorites" and "(gymId: 7) { isFavorite }" give "mutation {
 * addGymToFavorites(gymId: 7) { isFavorite } }". The viewer is read anew for each operation. For a
 * null account, the viewer and the token stay null.
 */
const prepareOperation = (kind: string, name: string, example: Example) => {
  const [account, argumentsAndFields] = example;
  const viewer = account && db.users.getOrThrow(getDemoUserId(account));
  const authToken = viewer && signIn(db, viewer).accessToken;
  return {
    source: `${kind} { ${name}${argumentsAndFields} }`,
    contextValue: { ...createContext(backend, viewer, "http://sandbox.test"), authToken },
  };
};

/**
 * Flattens a result into its innermost values, in the order of the selected fields. `{
 * isPublished: false, user: { id: 7 } }` becomes `[false, 7]`. An empty list adds nothing, while
 * null counts as a value.
 */
const listValues = (result: unknown): unknown[] =>
  result !== null && typeof result === "object" ? Object.values(result).flatMap(listValues) : [result];

const assertResult = ({ data, errors }: ExecutionResult, name: string, expected: unknown[] = []) => {
  // Checked first, so that a failed request shows its GraphQL errors and not a confusing
  // difference in the data.
  assert.deepEqual(errors, undefined);
  const result = data?.[name];
  // The comparison is strict, so 5 and "5" differ. Without expected values, the JSON text is
  // searched, so a string that contains "null" would fail as well.
  if (expected.length > 0) assert.deepEqual(listValues(result), expected);
  else assert.doesNotMatch(JSON.stringify(result), /null|\[\]/);
};

test("every root field works", async (context) => {
  const kinds = { query: queries, mutation: mutations, subscription: subscriptions };
  for (const [kind, examples] of Object.entries(kinds)) {
    const type = schema.getType(`${kind.charAt(0).toUpperCase()}${kind.slice(1)}`);
    assert.ok(isObjectType(type));
    // Compares the names in both directions. A new schema field without an example fails, and so
    // does an example for a field that no longer exists.
    assert.deepEqual(Object.keys(examples).sort(), Object.keys(type.getFields()).sort());
  }

  // Starts the subscriptions but doesn't wait for their events. The mutations that trigger them
  // come later, so awaiting the promises here would block the test forever.
  const events = Object.entries(subscriptions).map(async ([name, example]) => {
    const { source, contextValue } = prepareOperation("subscription", name, example());
    const iterator = await subscribe({ schema, document: parse(source), contextValue });
    // If a subscription can't be set up, `subscribe` returns a result with errors and no iterator.
    // The message then shows that result.
    assert.ok(Symbol.asyncIterator in iterator, JSON.stringify(iterator));
    const { value } = await iterator.next();
    return value as ExecutionResult;
  });
  // Each example is awaited before the next one starts, in the order in which the tables are
  // written. If one fails, the others still run, but those that need its records may fail too.
  for (const [kind, examples] of Object.entries({ query: queries, mutation: mutations })) {
    for (const [name, getExample] of Object.entries(examples)) {
      await context.test(name, async () => {
        // Builds the request here and not earlier, because this call may look up new records or
        // change the backend.
        const example = getExample();
        assertResult(
          await graphql({ schema, ...prepareOperation(kind, name, example) }),
          name,
          example.slice(2),
        );
      });
    }
  }
  // The index fits because `events` was built from the same object, in the same order.
  for (const [index, name] of Object.keys(subscriptions).entries()) {
    await context.test(name, async () => {
      // The mutations are finished by now, so an event that has already arrived wins at once. The
      // limit turns a missing event into a failure and keeps the test from hanging. If the event
      // wins, the race also absorbs the later rejection of the timer.
      const timeout = setTimeout(200).then(() => assert.fail("No event arrived within 200 ms"));
      assertResult(await Promise.race([requireRecord(events[index]), timeout]), name);
    });
  }
});

test("two friends get live events about each other, and strangers don't", async (context) => {
  const sandbox = await startSandbox();
  // Registered right after the start, so the sandbox is closed even if an assertion below fails.
  context.after(sandbox.close);
  const signInAs = async (account: DemoAccount) => {
    const { authToken, userId } = await connectToBackend(sandbox.url).signIn(account);
    const client = createClient(sandbox.url, authToken);
    // Opens the same five subscriptions for each person before anyone acts, so that no event is
    // missed. Signing in comes first because directMessageSent needs the user's id.
    const [requests, entries, comments, messages, notifications] = await Promise.all([
      client.subscribe("friendRequestAccepted { sender { isFriend } recipient { isFriend } }"),
      client.subscribe<{ feedItemAdded: { id: number } }>("feedItemAdded { id }"),
      client.subscribe("feedItemCommentsUpdated { comments { comment user { id } } }"),
      client.subscribe(`directMessageSent(input: { userId: ${userId} }) { message sender { id } }`),
      client.subscribe<{ newNotification: { friendRequest: { id: number } } }>(
        "newNotification { friendRequest { id status } feedItemComment { comment } directMessage { message } }",
      ),
    ]);
    return { ...client, id: userId, requests, entries, comments, messages, notifications };
  };
  const nora = await signInAs("newcomer");
  const maya = await signInAs("member");
  const stranger = await signInAs("manager");
  // A notification refers to one of three things, and the other two fields are null. The
  // expectations below override the field that should be filled.
  const emptyNotification = { friendRequest: null, feedItemComment: null, directMessage: null };

  await nora.execute(`mutation { sendFriendRequests(input: { recipientIds: [${maya.id}] }) { id } }`);
  const { newNotification } = await maya.notifications.next();
  const { id: requestId } = newNotification.friendRequest;
  assert.deepEqual(newNotification, {
    ...emptyNotification,
    friendRequest: { id: requestId, status: "PENDING" },
  });
  const acceptMutation = `mutation { acceptFriendRequest(input: { id: ${requestId} }) { id } }`;
  // Neither the sender nor an outsider may accept the request. This is tried while the request is
  // still pending, so the refusal is due to the person and not to the status.
  for (const { execute } of [nora, stranger]) await assert.rejects(execute(acceptMutation), /not allowed/);
  await maya.execute(acceptMutation);
  // `isFriend` is relative to the viewer. Nora is the sender, and she isn't her own friend, so it
  // is false for her and true for Maya.
  assert.deepEqual(await nora.requests.next(), {
    friendRequestAccepted: { sender: { isFriend: false }, recipient: { isFriend: true } },
  });
  assert.deepEqual(await nora.notifications.next(), {
    newNotification: { ...emptyNotification, friendRequest: { id: requestId, status: "ACCEPTED" } },
  });

  // With a private account, the check-in below reaches Maya as a friend but stays hidden from the
  // stranger, as the end of the test confirms.
  await nora.execute("mutation { markAccountAsPrivate { id } }");
  // `gymId` comes from the backend of the first test, so this relies on the sandbox having a gym
  // with the same id.
  const { checkin } = await nora.execute<{ checkin: { id: number } }>(
    `mutation { checkin(input: { gymId: ${gymId}, dependentIds: [], onlyDependents: false }) { id } }`,
  );
  await nora.execute(`mutation { publishCheckin(input: { id: ${checkin.id} }) { id } }`);
  // Maya learns the id of the feed item from the event alone, then uses it to comment.
  const { feedItemAdded } = await maya.entries.next();
  const comment = { comment: "Well done!" };
  await maya.execute(
    `mutation { addCommentToFeedItem(input: { feedItemId: ${feedItemAdded.id}, comment: "Well done!" }) { id } }`,
  );
  assert.deepEqual(await nora.comments.next(), {
    feedItemCommentsUpdated: { comments: [{ ...comment, user: { id: maya.id } }] },
  });
  // The second of three notifications that Nora reads in order: the accepted request, the comment
  // and the message. An additional one in between would shift the later expectations.
  assert.deepEqual(await nora.notifications.next(), {
    newNotification: { ...emptyNotification, feedItemComment: comment },
  });

  await maya.execute(
    `mutation { sendDirectMessage(input: { userId: ${nora.id}, message: "Coffee?" }) { id } }`,
  );
  const message = { message: "Coffee?" };
  assert.deepEqual(await nora.messages.next(), {
    directMessageSent: { ...message, sender: { id: maya.id } },
  });
  assert.deepEqual(await nora.notifications.next(), {
    newNotification: { ...emptyNotification, directMessage: message },
  });

  // For the stranger, the item is "not found" and not "not allowed", so the answer doesn't reveal
  // that it exists.
  await assert.rejects(
    stranger.execute(`{ feedItem(input: { id: ${feedItemAdded.id} }) { id } }`),
    /not found/,
  );
  // Checked last, when the friends have received their events, so that anything sent to the
  // stranger along the way would show up here.
  const { requests, entries, comments, messages, notifications } = stranger;
  for (const { events } of [requests, entries, comments, messages, notifications])
    assert.deepEqual(events, []);
});
