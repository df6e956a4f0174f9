import type { GraphQLResolveInfo } from 'graphql';
import type { AccessFlagRow, UserRow } from './areas/accounts/records.ts';
import type { InstructorRow, FollowRow, InstructorProductRow, InstructorSubscriptionRow } from './areas/instructors/records.ts';
import type { AmenityRow, GymRow, GymReviewRow } from './areas/venues/records.ts';
import type { ActivityRow, ClassRow, ClassDetailRow, ClassReviewRow, ClassScheduleRow, GooglePlaceRow, RepeatRuleRow } from './areas/classes/records.ts';
import type { BookingRow, PaymentMethodRow, TipRow } from './areas/booking/records.ts';
import type { ClassCommentRow, ClassVideoRow, ClassViewRow } from './areas/streaming/records.ts';
import type { BuddyPassRow, CheckinRow, MoodRow } from './areas/checkins/records.ts';
import type { FeedItemRow, FeedItemCommentRow, FriendRequestRow, HighFiveRow, ShareRow } from './areas/social/records.ts';
import type { ClassUpdateNoteRow, ConversationRow, DirectMessageRow, GroupRow, NotificationRow } from './areas/messages/records.ts';
import type { MemberSubscriptionRow } from './areas/plans/records.ts';
import type { CityRow, InstructorSuggestionRow } from './areas/settings/records.ts';
import type { Context } from './backend/context.ts';
export type Maybe<T> = T | null;
export type InputMaybe<T> = Maybe<T>;
export type Omit<T, K extends keyof T> = Pick<T, Exclude<keyof T, K>>;
export type RequireFields<T, K extends keyof T> = Omit<T, K> & { [P in K]-?: NonNullable<T[P]> };
/** All built-in and custom scalars, mapped to their actual values */
export type Scalars = {
  ID: { input: string; output: string; }
  String: { input: string; output: string; }
  Boolean: { input: boolean; output: boolean; }
  Int: { input: number; output: number; }
  Float: { input: number; output: number; }
};

/** Which friend request to accept. */
export type AcceptFriendRequestInput = {
  id: Scalars['Int']['input'];
};

/** A feature that is switched on for the caller. */
export type AccessFlag = {
  __typename?: 'AccessFlag';
  id: Scalars['Int']['output'];
  /**
   * HIDE_VIRTUAL_PLAN, IN_PERSON, INSTRUCTOR_SUBSCRIPTIONS, INSTRUCTOR_SUBSCRIPTIONS_SIGNUP, THIRD_PARTY_INGEST,
   * VENMO_KILLER or VIDEO_UPLOAD
   */
  token?: Maybe<Scalars['String']['output']>;
};

/** Always sent empty. */
export type AccessFlagsInput = {
  /** Unused: an input type needs a field */
  _empty?: InputMaybe<Scalars['Boolean']['input']>;
};

/** A kind of sport or class. */
export type Activity = {
  __typename?: 'Activity';
  /** Image address */
  icon?: Maybe<Scalars['String']['output']>;
  /** Name of a built-in icon */
  iconName?: Maybe<Scalars['String']['output']>;
  id: Scalars['Int']['output'];
  /** A favourite activity of the signed-in user */
  isQuickPick?: Maybe<Scalars['Boolean']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  /** Check-ins with this activity at the given venue */
  totalCheckins?: Maybe<Scalars['Int']['output']>;
};


/** A kind of sport or class. */
export type ActivityTotalCheckinsArgs = {
  input: ActivityCheckinsTotalInput;
};

/** At which venue to count check-ins with an activity. */
export type ActivityCheckinsTotalInput = {
  gymId: Scalars['Int']['input'];
};

/** Which activity to read. */
export type ActivityInput = {
  id: Scalars['Int']['input'];
};

/** Which class to book. */
export type AddClassToScheduleInput = {
  /** The event that the device's calendar holds for the booking */
  calendarEventId?: InputMaybe<Scalars['String']['input']>;
  id: Scalars['Int']['input'];
};

/** A comment on a feed entry. */
export type AddCommentToFeedItemInput = {
  comment: Scalars['String']['input'];
  feedItemId: Scalars['Int']['input'];
};

/** Whom to add to the signed-in member's group plan. */
export type AddGroupDependentInput = {
  /** As typed; may be empty */
  dependentEmail: Scalars['String']['input'];
};

/** Which instructor to follow. */
export type AddInstructorToFavoritesInput = {
  instructorId: Scalars['Int']['input'];
};

/** A card to store. */
export type AddPaymentMethodInput = {
  paymentMethodId: Scalars['String']['input'];
  setAsDefault?: InputMaybe<Scalars['Boolean']['input']>;
};

/** Something that a venue has for its visitors, such as showers. */
export type Amenity = {
  __typename?: 'Amenity';
  id: Scalars['Int']['output'];
  name?: Maybe<Scalars['String']['output']>;
};

/** A new sign-in: the bearer token and the account it belongs to. */
export type AuthPayload = {
  __typename?: 'AuthPayload';
  accessToken?: Maybe<Scalars['String']['output']>;
  user?: Maybe<User>;
};

/** Whose messages to block. */
export type BlockDirectMessageInput = {
  userId: Scalars['Int']['input'];
};

/** A free visit to a venue that one member gives to another person. */
export type BuddyPass = {
  __typename?: 'BuddyPass';
  id: Scalars['Int']['output'];
  /** Unix seconds; null while the pass is unused */
  redeemedTime?: Maybe<Scalars['Int']['output']>;
};

/** The weekly opening hours of a venue, as times of day without a time zone. A day without a range is closed. */
export type BusinessHours = {
  __typename?: 'BusinessHours';
  fridayHours?: Maybe<Array<HoursRange>>;
  /** Open around the clock; the days are then left out of account */
  isAlwaysOpen?: Maybe<Scalars['Boolean']['output']>;
  mondayHours?: Maybe<Array<HoursRange>>;
  saturdayHours?: Maybe<Array<HoursRange>>;
  sundayHours?: Maybe<Array<HoursRange>>;
  thursdayHours?: Maybe<Array<HoursRange>>;
  tuesdayHours?: Maybe<Array<HoursRange>>;
  wednesdayHours?: Maybe<Array<HoursRange>>;
};

/** Which class to cancel. */
export type CancelClassInput = {
  id: Scalars['Int']['input'];
  /** Message to the members who booked */
  note?: InputMaybe<Scalars['String']['input']>;
};

/** From where on to cancel a weekly series. */
export type CancelClassRepeatRuleInput = {
  /** Unix seconds; classes that start later are cancelled */
  endingTime: Scalars['Int']['input'];
  /** The repeat rule, not a class */
  id: Scalars['Int']['input'];
  /** Message to the members who booked */
  note?: InputMaybe<Scalars['String']['input']>;
};

/** Which friend request to take back. */
export type CancelFriendRequestInput = {
  id: Scalars['Int']['input'];
};

/** Which subscription to cancel. */
export type CancelInstructorSubscriptionInput = {
  subscriptionId: Scalars['Int']['input'];
};

/** How to end the signed-in member's plan. */
export type CancelSubscriptionInput = {
  /** True ends it at once; otherwise it runs until `nextBillingDate` */
  cancelImmediately?: InputMaybe<Scalars['Boolean']['input']>;
};

/** A verification code to test before registering. */
export type CheckVerificationCodeInput = {
  phoneNumber: Scalars['String']['input'];
  verificationCode: Scalars['String']['input'];
};

/** A member's visit to a venue. */
export type Checkin = {
  __typename?: 'Checkin';
  /** What the member did there */
  activities?: Maybe<Array<Activity>>;
  /** The class that the member came for; null for a drop-in */
  class?: Maybe<Class>;
  comment?: Maybe<Scalars['String']['output']>;
  /** When the member checked in, in Unix seconds */
  enteredTime?: Maybe<Scalars['Int']['output']>;
  gym?: Maybe<Gym2>;
  id: Scalars['Int']['output'];
  /** True exactly when `privacy` is ONLY_ME */
  isPrivate?: Maybe<Scalars['Boolean']['output']>;
  /** In the feed; false until the member has published it */
  isPublished?: Maybe<Scalars['Boolean']['output']>;
  mood?: Maybe<Mood>;
  /** Image addresses */
  photos?: Maybe<Array<Scalars['String']['output']>>;
  /** Null counts as ONLY_ME */
  privacy?: Maybe<CheckinPrivacy>;
  /** Friends who came along */
  taggedUsers?: Maybe<Array<User>>;
  user?: Maybe<User>;
};

/** Who checks in, and where. */
export type CheckinInput = {
  /** Left out for a drop-in */
  classId?: InputMaybe<Scalars['Int']['input']>;
  /** Members of the signed-in member's group plan who check in too */
  dependentIds: Array<Scalars['Int']['input']>;
  /** The venue */
  gymId: Scalars['Int']['input'];
  /** The signed-in member does not check in */
  onlyDependents: Scalars['Boolean']['input'];
};

/** Who may see a check-in. */
export type CheckinPrivacy =
  | 'EVERYONE'
  | 'FRIENDS'
  | 'ONLY_ME';

/** A list of check-ins. */
export type CheckinsFeed = {
  __typename?: 'CheckinsFeed';
  checkins?: Maybe<Array<Checkin>>;
};

/** Filters of a list of check-ins. */
export type CheckinsFeedInput = {
  /** Only the signed-in member's own */
  isMine?: InputMaybe<Scalars['Boolean']['input']>;
  isPublished?: InputMaybe<Scalars['Boolean']['input']>;
};

/** A city that can be chosen as home location. */
export type City = {
  __typename?: 'City';
  city?: Maybe<Scalars['String']['output']>;
  lat?: Maybe<Scalars['Float']['output']>;
  long?: Maybe<Scalars['Float']['output']>;
  state?: Maybe<Scalars['String']['output']>;
};

/** A class: at a venue, in person with an instructor, or online, as a live stream that becomes a recording or as an upload. */
export type Class = {
  __typename?: 'Class';
  activity?: Maybe<Activity>;
  /** The members who checked in for the class */
  attendees?: Maybe<Array<User>>;
  /** The event of the signed-in member's booking in the device's calendar */
  calendarEventId?: Maybe<Scalars['String']['output']>;
  /** The instructor's message about the cancellation */
  cancellationNote?: Maybe<Scalars['String']['output']>;
  /** The template that the class was made from */
  classDetail?: Maybe<ClassDetail>;
  /** All of them, newest first */
  comments?: Maybe<Array<ClassComment>>;
  description?: Maybe<Scalars['String']['output']>;
  /** How to find the place */
  directions?: Maybe<Scalars['String']['output']>;
  /** The drop-in fee; null when there is none */
  dropInProduct?: Maybe<DropInProduct>;
  /** Unix seconds; null while an uploaded video is processed */
  endTime?: Maybe<Scalars['Int']['output']>;
  equipmentNeeded?: Maybe<Scalars['String']['output']>;
  format?: Maybe<ClassFormat>;
  /** The place of an instructor's in-person class */
  googlePlace?: Maybe<GooglePlace>;
  /** The venue of a venue's class; null for a class that an instructor holds */
  gym?: Maybe<Gym>;
  hasLimitedCapacity?: Maybe<Scalars['Boolean']['output']>;
  /** The signed-in member has reviewed the class */
  hasReviewed?: Maybe<Scalars['Boolean']['output']>;
  id: Scalars['Int']['output'];
  image?: Maybe<ClassImage>;
  /** The instructor's name in free text, as a venue gives it */
  instructor?: Maybe<Scalars['String']['output']>;
  /** The instructor; may be null for a venue's class */
  instructor2?: Maybe<Instructor>;
  invitees?: Maybe<Array<User>>;
  /** False once the class was deleted */
  isActive?: Maybe<Scalars['Boolean']['output']>;
  /** The signed-in member has booked */
  isAttending?: Maybe<Scalars['Boolean']['output']>;
  isCancelled?: Maybe<Scalars['Boolean']['output']>;
  /** Hosted by the marketplace itself */
  isHostedByQuorvale?: Maybe<Scalars['Boolean']['output']>;
  /** On air now */
  isLiveNow?: Maybe<Scalars['Boolean']['output']>;
  /** Streamed online */
  isLiveStream?: Maybe<Scalars['Boolean']['output']>;
  /** The signed-in member has saved the recording */
  isStarred?: Maybe<Scalars['Boolean']['output']>;
  /** The recording is listed; null counts as true */
  isVideoPublic?: Maybe<Scalars['Boolean']['output']>;
  /** The recording was uploaded, not streamed */
  isVideoUploaded?: Maybe<Scalars['Boolean']['output']>;
  /** Members who watch the stream now */
  liveStreamCurrentViewers?: Maybe<Array<User>>;
  liveStreamCurrentViewersTotal?: Maybe<Scalars['Int']['output']>;
  /** Unix seconds; once set, the class is a recording */
  liveStreamEndTime?: Maybe<Scalars['Int']['output']>;
  /** Unix seconds; null before the stream began */
  liveStreamStartTime?: Maybe<Scalars['Int']['output']>;
  /** Address of the live picture */
  liveStreamURL?: Maybe<Scalars['String']['output']>;
  /** Views so far */
  liveStreamViewersTotal?: Maybe<Scalars['Int']['output']>;
  /** Members who wait for the stream to begin */
  liveStreamWaiters?: Maybe<Array<User>>;
  liveStreamWaitersTotal?: Maybe<Scalars['Int']['output']>;
  /** Null before any broadcast */
  muxLiveStreamStatus?: Maybe<MuxLiveStreamStatus>;
  /** Unix seconds */
  muxLiveStreamStatusLastUpdated?: Maybe<Scalars['Int']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  /** Image address */
  photo?: Maybe<Scalars['String']['output']>;
  /** Average of the reviews, 1 to 5 */
  rating?: Maybe<Scalars['Float']['output']>;
  /** Until when a drop-in purchase is refunded, in Unix seconds */
  refundEndTime?: Maybe<Scalars['Int']['output']>;
  /** The weekly rule that repeats the class; null for a single class */
  repeatRule?: Maybe<RepeatRule>;
  /** The signed-in member's own review */
  review?: Maybe<ClassReview>;
  /** The members who booked */
  scheduledAttendees?: Maybe<Array<User>>;
  skillLevel?: Maybe<ClassSkillLevel>;
  /** Unix seconds */
  startTime?: Maybe<Scalars['Int']['output']>;
  status?: Maybe<ClassStatus>;
  /** A secret, for the class's own instructor only. Null until the stream was created */
  streamKey?: Maybe<Scalars['String']['output']>;
  /** Places in all, when they are limited */
  totalCapacity?: Maybe<Scalars['Int']['output']>;
  type?: Maybe<ClassType>;
  /** Places taken */
  usedCapacity?: Maybe<Scalars['Int']['output']>;
  /** The parts of the recording, in playing order */
  videos?: Maybe<Array<ClassVideo>>;
};

/** A member's booking of a class. */
export type ClassBooking = {
  __typename?: 'ClassBooking';
  class?: Maybe<Class>;
  id: Scalars['Int']['output'];
  user?: Maybe<User>;
};

/** An entry of a class's chat: a text, a mood or a tip. */
export type ClassComment = {
  __typename?: 'ClassComment';
  /** Set for a mood too */
  comment?: Maybe<Scalars['String']['output']>;
  /** Seconds into the stream or recording */
  elapsedSeconds?: Maybe<Scalars['Int']['output']>;
  id: Scalars['Int']['output'];
  /** False when left while the recording was played */
  isDuringLiveStream?: Maybe<Scalars['Boolean']['output']>;
  mood?: Maybe<Mood>;
  tip?: Maybe<Tip>;
  user?: Maybe<User>;
};

/** Which class's chat to follow. */
export type ClassCommentInput = {
  classId: Scalars['Int']['input'];
};

/** An instructor's template, from which classes are scheduled. */
export type ClassDetail = {
  __typename?: 'ClassDetail';
  activity?: Maybe<Activity>;
  description?: Maybe<Scalars['String']['output']>;
  equipmentNeeded?: Maybe<Scalars['String']['output']>;
  id: Scalars['Int']['output'];
  instructor?: Maybe<Instructor>;
  /** False once the template was deleted */
  isActive?: Maybe<Scalars['Boolean']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  /** Image address */
  photo?: Maybe<Scalars['String']['output']>;
  skillLevel?: Maybe<ClassSkillLevel>;
};

/** Which template to read. */
export type ClassDetailInput = {
  id: Scalars['Int']['input'];
};

/** Where a class takes place. */
export type ClassFormat =
  | 'IN_PERSON'
  /** Online: live first, then as a recording */
  | 'LIVE_STREAM';

/** The stored picture of a class. */
export type ClassImage = {
  __typename?: 'ClassImage';
  id: Scalars['Int']['output'];
  url?: Maybe<Scalars['String']['output']>;
};

/** Which class to read. */
export type ClassInput = {
  id: Scalars['Int']['input'];
  /** With `long`: the position from which the venue's distance is measured */
  lat?: InputMaybe<Scalars['Float']['input']>;
  long?: InputMaybe<Scalars['Float']['input']>;
};

/** Groups of a class's people who can be messaged together. */
export type ClassMessageGroup =
  | 'ATTENDEES'
  /** Those who booked and did not come */
  | 'NO_SHOWS'
  /** Those who reviewed the class */
  | 'REVIEWS'
  /** Those who tipped */
  | 'TIPS';

/** The members who booked a class and did not come. */
export type ClassNoShowsFeed = {
  __typename?: 'ClassNoShowsFeed';
  total?: Maybe<Scalars['Int']['output']>;
};

/** Which class's no-shows to count. */
export type ClassNoShowsFeedInput = {
  classId: Scalars['Int']['input'];
};

/** Who holds a class. */
export type ClassOwner =
  | 'INSTRUCTOR'
  | 'VENUE';

/** A member's review of a class. */
export type ClassReview = {
  __typename?: 'ClassReview';
  class?: Maybe<Class>;
  /** Unix seconds */
  createdTime?: Maybe<Scalars['Int']['output']>;
  feedback?: Maybe<Scalars['String']['output']>;
  id: Scalars['Int']['output'];
  /** 1 to 5; 0 or null when none was given */
  rating?: Maybe<Scalars['Int']['output']>;
  /** 1 to 5; 0 or null when none was given */
  streamQualityRating?: Maybe<Scalars['Int']['output']>;
  user?: Maybe<User>;
};

/** One page of class reviews. */
export type ClassReviewsFeed = {
  __typename?: 'ClassReviewsFeed';
  classReviews?: Maybe<Array<ClassReview>>;
  total?: Maybe<Scalars['Int']['output']>;
};

/** Filters and page of a list of class reviews. */
export type ClassReviewsFeedInput = {
  classId?: InputMaybe<Scalars['Int']['input']>;
  first?: InputMaybe<Scalars['Int']['input']>;
  offset?: InputMaybe<Scalars['Int']['input']>;
  timeRange?: InputMaybe<TimeRangeInput>;
  /** Who wrote the review */
  userId?: InputMaybe<Scalars['Int']['input']>;
};

/** A weekly series of classes. */
export type ClassSchedule = {
  __typename?: 'ClassSchedule';
  id: Scalars['Int']['output'];
};

/** One page of the members who booked a class. */
export type ClassScheduledAttendeesFeed = {
  __typename?: 'ClassScheduledAttendeesFeed';
  scheduledAttendees?: Maybe<Array<ScheduledAttendee>>;
  total?: Maybe<Scalars['Int']['output']>;
};

/** Which class's bookings to read. */
export type ClassScheduledAttendeesFeedInput = {
  classId: Scalars['Int']['input'];
  first?: InputMaybe<Scalars['Int']['input']>;
  /** False leaves out those who watched the stream */
  includeViewers?: InputMaybe<Scalars['Boolean']['input']>;
  offset?: InputMaybe<Scalars['Int']['input']>;
};

/** Whom a class suits. */
export type ClassSkillLevel =
  | 'ALL_LEVELS'
  | 'BEGINNER'
  | 'EXPERT'
  | 'INTERMEDIATE';

/** Where a class stands in time. */
export type ClassStatus =
  | 'AFTER'
  | 'BEFORE'
  | 'DURING';

/** Kinds of listing. */
export type ClassType =
  | 'CLASS'
  | 'EVENT'
  /** Open time at a venue */
  | 'OPEN';

/** The message that came with a change of a class. */
export type ClassUpdateNote = {
  __typename?: 'ClassUpdateNote';
  class?: Maybe<Class>;
  id: Scalars['Int']['output'];
  note?: Maybe<Scalars['String']['output']>;
};

/** One part of a recording. */
export type ClassVideo = {
  __typename?: 'ClassVideo';
  /** Seconds */
  duration?: Maybe<Scalars['Float']['output']>;
  id: Scalars['Int']['output'];
  /** Image address */
  thumbnailURL?: Maybe<Scalars['String']['output']>;
  url?: Maybe<Scalars['String']['output']>;
};


/** One part of a recording. */
export type ClassVideoThumbnailUrlArgs = {
  type?: InputMaybe<ThumbnailType>;
};

/** One viewing of a class by a member. */
export type ClassView = {
  __typename?: 'ClassView';
  id: Scalars['Int']['output'];
  /** Unix seconds */
  viewedTime?: Maybe<Scalars['Int']['output']>;
};

/** A member who watched a class. */
export type ClassViewer = {
  __typename?: 'ClassViewer';
  /** The same number as the id of `user` */
  id: Scalars['Int']['output'];
  user?: Maybe<User>;
  /** Newest first */
  views?: Maybe<Array<ClassView>>;
};

/** One page of the members who watched a class. */
export type ClassViewersFeed = {
  __typename?: 'ClassViewersFeed';
  total?: Maybe<Scalars['Int']['output']>;
  viewers?: Maybe<Array<ClassViewer>>;
};

/** Which class's viewers to read. */
export type ClassViewersFeedInput = {
  classId: Scalars['Int']['input'];
  first?: InputMaybe<Scalars['Int']['input']>;
  offset?: InputMaybe<Scalars['Int']['input']>;
};

/** One page of classes. */
export type ClassesFeed = {
  __typename?: 'ClassesFeed';
  classes?: Maybe<Array<Class>>;
  total?: Maybe<Scalars['Int']['output']>;
};

/** Filters, order and page of a list of classes. A filter that is left out does not restrict the list. */
export type ClassesFeedInput = {
  activityIds?: InputMaybe<Array<Scalars['Int']['input']>>;
  excludeLowRatedInstructors?: InputMaybe<Scalars['Boolean']['input']>;
  first?: InputMaybe<Scalars['Int']['input']>;
  gymId?: InputMaybe<Scalars['Int']['input']>;
  /** Only classes that the signed-in member has watched */
  hasViewed?: InputMaybe<Scalars['Boolean']['input']>;
  includeCancelled?: InputMaybe<Scalars['Boolean']['input']>;
  includeFormats?: InputMaybe<Array<ClassFormat>>;
  /** Classes at free venues too */
  includeFreeGyms?: InputMaybe<Scalars['Boolean']['input']>;
  /** Deleted classes too */
  includeInactive?: InputMaybe<Scalars['Boolean']['input']>;
  /** Only classes that these hold */
  includeOwnedBy?: InputMaybe<Array<ClassOwner>>;
  /** Unlisted recordings too */
  includeUnlisted?: InputMaybe<Scalars['Boolean']['input']>;
  instructorId?: InputMaybe<Scalars['Int']['input']>;
  isElite?: InputMaybe<Scalars['Boolean']['input']>;
  /** Only classes of instructors whom the signed-in user follows */
  isFavorite?: InputMaybe<Scalars['Boolean']['input']>;
  isHostedByQuorvale?: InputMaybe<Scalars['Boolean']['input']>;
  /** True: only classes that are over; false: only the others */
  isOver?: InputMaybe<Scalars['Boolean']['input']>;
  /** Only recordings that the signed-in member has saved */
  isStarred?: InputMaybe<Scalars['Boolean']['input']>;
  /** Only classes with a recording */
  isVideo?: InputMaybe<Scalars['Boolean']['input']>;
  /** True: only uploaded recordings; false: only recorded live streams */
  isVideoUploaded?: InputMaybe<Scalars['Boolean']['input']>;
  /** With `long`: the origin of `withinDistance` */
  lat?: InputMaybe<Scalars['Float']['input']>;
  long?: InputMaybe<Scalars['Float']['input']>;
  offset?: InputMaybe<Scalars['Int']['input']>;
  /** Only classes that the signed-in member has booked */
  onlyMySchedule?: InputMaybe<Scalars['Boolean']['input']>;
  orderBy?: InputMaybe<ClassesFeedOrderByInput>;
  search?: InputMaybe<Scalars['String']['input']>;
  /** Classes that start in this span */
  startTimeRange?: InputMaybe<TimeRangeInput>;
  type?: InputMaybe<ClassType>;
  typesToExclude?: InputMaybe<Array<ClassType>>;
  /** Miles */
  withinDistance?: InputMaybe<Scalars['Float']['input']>;
};

/** What a list of classes can be sorted by. */
export type ClassesFeedOrderByField =
  | 'liveStreamViewersTotal'
  | 'startTime'
  | 'trending'
  /** When the signed-in member watched the class */
  | 'viewedTime';

/** The order of a list of classes. */
export type ClassesFeedOrderByInput = {
  direction?: InputMaybe<OrderByDirection>;
  field: ClassesFeedOrderByField;
};

/** A new template. */
export type CreateClassDetailInput = {
  activityId: Scalars['Int']['input'];
  description: Scalars['String']['input'];
  equipmentNeeded?: InputMaybe<Scalars['String']['input']>;
  name: Scalars['String']['input'];
  /** A JPEG image in Base64, without a prefix */
  photo: Scalars['String']['input'];
  skillLevel?: InputMaybe<ClassSkillLevel>;
};

/** A single class to schedule. */
export type CreateClassInput = {
  /** Places, when they are limited */
  capacity?: InputMaybe<Scalars['Int']['input']>;
  /** The template */
  classDetailId: Scalars['Int']['input'];
  description: Scalars['String']['input'];
  directions?: InputMaybe<Scalars['String']['input']>;
  /** Cents */
  dropInPrice?: InputMaybe<Scalars['Int']['input']>;
  /** Minutes */
  duration?: InputMaybe<Scalars['Int']['input']>;
  equipmentNeeded: Scalars['String']['input'];
  format: ClassFormat;
  googlePlaceId?: InputMaybe<Scalars['String']['input']>;
  hasLimitedCapacity: Scalars['Boolean']['input'];
  /** Whether the recording will be listed */
  isVideoPublic: Scalars['Boolean']['input'];
  skillLevel?: InputMaybe<ClassSkillLevel>;
  /** Unix seconds; must lie in the future */
  startTime: Scalars['Int']['input'];
};

/** A weekly series of classes to schedule. */
export type CreateClassScheduleInput = {
  /** Places, when they are limited */
  capacity?: InputMaybe<Scalars['Int']['input']>;
  /** The template */
  classDetailId: Scalars['Int']['input'];
  description: Scalars['String']['input'];
  directions?: InputMaybe<Scalars['String']['input']>;
  /** Cents */
  dropInPrice?: InputMaybe<Scalars['Int']['input']>;
  /** Minutes */
  duration?: InputMaybe<Scalars['Int']['input']>;
  equipmentNeeded: Scalars['String']['input'];
  format: ClassFormat;
  googlePlaceId?: InputMaybe<Scalars['String']['input']>;
  hasLimitedCapacity: Scalars['Boolean']['input'];
  repeatRules: Array<RepeatRuleInput>;
  skillLevel?: InputMaybe<ClassSkillLevel>;
  /** Unix seconds; must lie in the future */
  startTime: Scalars['Int']['input'];
};

/** The subscription that the signed-in instructor puts on sale. */
export type CreateInstructorProductInput = {
  name: Scalars['String']['input'];
  /** Dollars a month, though `InstructorProduct.price` is in cents */
  price: Scalars['Float']['input'];
};

/** Which class to put on air. */
export type CreateLiveStreamInput = {
  classId: Scalars['Int']['input'];
};

/** Where the hosted payout pages lead back to. */
export type CreatePayoutAccountLinkInput = {
  /** Only for a new payout account */
  countryCode?: InputMaybe<PayoutAccountCountryCode>;
  /** Opened when the link has expired */
  refreshUrl: Scalars['String']['input'];
  /** Opened when the instructor leaves the pages */
  returnUrl: Scalars['String']['input'];
};

/** Which friend request to decline. */
export type DeclineFriendRequestInput = {
  id: Scalars['Int']['input'];
};

/** Which template to delete. */
export type DeleteClassDetailInput = {
  id: Scalars['Int']['input'];
};

/** Which class to delete. */
export type DeleteClassInput = {
  id: Scalars['Int']['input'];
};

/** All messages between the signed-in user and one other. */
export type DirectMessageConversation = {
  __typename?: 'DirectMessageConversation';
  id: Scalars['Int']['output'];
  latestMessage?: Maybe<DirectMessageRecord>;
};

/** One page of the signed-in user's conversations. */
export type DirectMessageConversationsFeed = {
  __typename?: 'DirectMessageConversationsFeed';
  conversations?: Maybe<Array<DirectMessageConversation>>;
  total?: Maybe<Scalars['Int']['output']>;
};

/** Page of the list of conversations. */
export type DirectMessageConversationsFeedInput = {
  first?: InputMaybe<Scalars['Int']['input']>;
  offset?: InputMaybe<Scalars['Int']['input']>;
};

/** A message from one user to another. */
export type DirectMessageRecord = {
  __typename?: 'DirectMessageRecord';
  /** Unix seconds */
  createdTime?: Maybe<Scalars['Int']['output']>;
  id: Scalars['Int']['output'];
  message?: Maybe<Scalars['String']['output']>;
  recipient?: Maybe<User>;
  /** When the recipient saw it, in Unix seconds; null until then */
  seenTime?: Maybe<Scalars['Int']['output']>;
  sender?: Maybe<User>;
};

/** Which new messages to follow. */
export type DirectMessageSentInput = {
  /** The signed-in user's own id: every message to or from that user; another id: those between the two. Null: none */
  userId?: InputMaybe<Scalars['Int']['input']>;
};

/** One page of messages. */
export type DirectMessagesFeed = {
  __typename?: 'DirectMessagesFeed';
  directMessages?: Maybe<Array<DirectMessageRecord>>;
  /** Messages in both directions */
  total?: Maybe<Scalars['Int']['output']>;
};

/** Filters and page of a list of messages. */
export type DirectMessagesFeedInput = {
  /** Only messages that the signed-in user has not seen */
  excludeSeen?: InputMaybe<Scalars['Boolean']['input']>;
  first?: InputMaybe<Scalars['Int']['input']>;
  offset?: InputMaybe<Scalars['Int']['input']>;
  /** Only one message from each user */
  showOnePerUser?: InputMaybe<Scalars['Boolean']['input']>;
  /** Only messages between this user and the signed-in user */
  userId?: InputMaybe<Scalars['Int']['input']>;
};

/** The price of a drop-in. */
export type DropInPrice = {
  __typename?: 'DropInPrice';
  id: Scalars['Int']['output'];
  /** Cents */
  unitAmount?: Maybe<Scalars['Int']['output']>;
};

/** The drop-in fee of a class. */
export type DropInProduct = {
  __typename?: 'DropInProduct';
  id: Scalars['Int']['output'];
  primaryPrice?: Maybe<DropInPrice>;
};

/** Which class to take off the air. */
export type EndLiveStreamInput = {
  classId: Scalars['Int']['input'];
};

/** The newest entries of the feed. */
export type FeedFeed = {
  __typename?: 'FeedFeed';
  feed?: Maybe<Array<FeedItem>>;
  total?: Maybe<Scalars['Int']['output']>;
};

/** Filters and size of the feed. */
export type FeedFeedInput = {
  first?: InputMaybe<Scalars['Int']['input']>;
  /** Only entries at this venue */
  gymId?: InputMaybe<Scalars['Int']['input']>;
  /** With `long`: the position from which the venues' distance is measured */
  lat?: InputMaybe<Scalars['Float']['input']>;
  long?: InputMaybe<Scalars['Float']['input']>;
  /** Only entries of the signed-in user's friends */
  showFriendsOnly?: InputMaybe<Scalars['Boolean']['input']>;
  /** When the feed is asked for, in Unix seconds */
  startTime?: InputMaybe<Scalars['Int']['input']>;
  /** Only entries of this user */
  userId?: InputMaybe<Scalars['Int']['input']>;
};

/** An entry of the feed: a shared class when `share` is set, otherwise a published check-in. */
export type FeedItem = {
  __typename?: 'FeedItem';
  checkin?: Maybe<Checkin>;
  comments?: Maybe<Array<FeedItemComment>>;
  /** Unix seconds */
  createdTime?: Maybe<Scalars['Int']['output']>;
  highFives?: Maybe<Array<HighFive>>;
  id: Scalars['Int']['output'];
  /** Reported, and therefore not to be shown in lists */
  isReported?: Maybe<Scalars['Boolean']['output']>;
  share?: Maybe<Share>;
};

/** A comment on a feed entry. */
export type FeedItemComment = {
  __typename?: 'FeedItemComment';
  comment?: Maybe<Scalars['String']['output']>;
  /** Unix seconds */
  createdTime?: Maybe<Scalars['Int']['output']>;
  feedItem?: Maybe<FeedItem>;
  id: Scalars['Int']['output'];
  user?: Maybe<User>;
};

/** Which feed entry to read. */
export type FeedItemInput = {
  id: Scalars['Int']['input'];
  /** With `long`: the position from which the venue's distance is measured */
  lat?: InputMaybe<Scalars['Float']['input']>;
  long?: InputMaybe<Scalars['Float']['input']>;
};

/** What became of a reported feed entry. */
export type FeedItemReportedStatus =
  | 'APPROVED'
  | 'DECLINED'
  | 'REPORTED';

/** A friend who comes to the same class. */
export type FriendAttendance = {
  __typename?: 'FriendAttendance';
  class?: Maybe<Class>;
  id: Scalars['Int']['output'];
  /** The friend */
  user?: Maybe<User>;
};

/** A friend request from one user to another. */
export type FriendRequestRecord = {
  __typename?: 'FriendRequestRecord';
  id: Scalars['Int']['output'];
  recipient?: Maybe<User>;
  sender?: Maybe<User>;
  status?: Maybe<FriendRequestStatus>;
};

/** What became of a friend request. */
export type FriendRequestStatus =
  | 'ACCEPTED'
  /** Taken back by the sender */
  | 'CANCELLED'
  | 'DECLINED'
  | 'PENDING';

/** A place found by the place search. */
export type GooglePlace = {
  __typename?: 'GooglePlace';
  address?: Maybe<Scalars['String']['output']>;
  city?: Maybe<Scalars['String']['output']>;
  /** The place search's own id */
  id: Scalars['String']['output'];
  lat?: Maybe<Scalars['Float']['output']>;
  long?: Maybe<Scalars['Float']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  state?: Maybe<Scalars['String']['output']>;
};

/** Which place to read. */
export type GooglePlaceInput = {
  googlePlaceId: Scalars['String']['input'];
};

/** A search for places. */
export type GooglePlacesInput = {
  /** With `long`: the position near which to search */
  lat?: InputMaybe<Scalars['Float']['input']>;
  long?: InputMaybe<Scalars['Float']['input']>;
  search: Scalars['String']['input'];
};

/** A group of users. */
export type Group = {
  __typename?: 'Group';
  id: Scalars['Int']['output'];
  invitedBy?: Maybe<User>;
  name?: Maybe<Scalars['String']['output']>;
};

/** A venue as a class refers to it. Its id is that of the venue's `Gym2`. */
export type Gym = {
  __typename?: 'Gym';
  address?: Maybe<Scalars['String']['output']>;
  /** Image address */
  backgroundImage?: Maybe<Scalars['String']['output']>;
  city?: Maybe<Scalars['String']['output']>;
  /** Miles from the position sent with the query */
  distance?: Maybe<Scalars['Float']['output']>;
  id: Scalars['Int']['output'];
  /** A favourite of the signed-in user */
  isFavorite?: Maybe<Scalars['Boolean']['output']>;
  /** Free of charge */
  isFree?: Maybe<Scalars['Boolean']['output']>;
  /** False: closed to members */
  isOpen?: Maybe<Scalars['Boolean']['output']>;
  /** Why the venue is closed */
  isOpenNotes?: Maybe<Scalars['String']['output']>;
  /** Advice for a first visit */
  knowBeforeYouGo?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  /** Average of the reviews, 1 to 5 */
  rating?: Maybe<Scalars['Float']['output']>;
  ratingTotal?: Maybe<Scalars['Int']['output']>;
  /** The venue's own booking site, on which a booking has to be completed */
  scheduleURL?: Maybe<Scalars['String']['output']>;
  state?: Maybe<Scalars['String']['output']>;
  zip?: Maybe<Scalars['String']['output']>;
};

/** A venue in full: a partner gym or studio. */
export type Gym2 = {
  __typename?: 'Gym2';
  /** The activities that the venue offers */
  activities?: Maybe<Array<Activity>>;
  address?: Maybe<Scalars['String']['output']>;
  /** Members may check in here without venue access in their plan and without a buddy pass */
  allowFreeCheckins?: Maybe<Scalars['Boolean']['output']>;
  amenities?: Maybe<Array<Amenity>>;
  /** Image address, for cards and rows */
  backgroundImage?: Maybe<Scalars['String']['output']>;
  /** Image addresses in the order in which to show them */
  backgroundImages?: Maybe<Array<Scalars['String']['output']>>;
  businessHours?: Maybe<BusinessHours>;
  /** How to check in */
  checkinInstructions?: Maybe<Scalars['String']['output']>;
  city?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  /** Miles from the position sent with the query; null without one */
  distance?: Maybe<Scalars['Float']['output']>;
  /** The signed-in user has reviewed the venue */
  hasReviewed?: Maybe<Scalars['Boolean']['output']>;
  id: Scalars['Int']['output'];
  isElite?: Maybe<Scalars['Boolean']['output']>;
  /** A favourite of the signed-in user */
  isFavorite?: Maybe<Scalars['Boolean']['output']>;
  /** False: closed to members, whatever the opening hours say */
  isOpen?: Maybe<Scalars['Boolean']['output']>;
  /** Why the venue is closed */
  isOpenNotes?: Maybe<Scalars['String']['output']>;
  /** Advice for a first visit */
  knowBeforeYouGo?: Maybe<Scalars['String']['output']>;
  latitude?: Maybe<Scalars['Float']['output']>;
  longitude?: Maybe<Scalars['Float']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  phoneNumber?: Maybe<Scalars['String']['output']>;
  /** Average of the reviews, 1 to 5 */
  rating?: Maybe<Scalars['Float']['output']>;
  ratingTotal?: Maybe<Scalars['Int']['output']>;
  /** Visits that the signed-in member has left here this month; -1 is unlimited */
  remainingVisits?: Maybe<Scalars['Int']['output']>;
  reviews?: Maybe<Array<GymReview>>;
  reviewsFeed?: Maybe<GymReviewsFeed>;
  state?: Maybe<Scalars['String']['output']>;
  /** Check-ins of all members */
  totalCheckins?: Maybe<Scalars['Int']['output']>;
  /** Everybody who has been here */
  visitors?: Maybe<Array<User>>;
  visitorsFeed?: Maybe<GymVisitorsFeed>;
};


/** A venue in full: a partner gym or studio. */
export type Gym2ReviewsFeedArgs = {
  input: GymReviewsFeedInput;
};


/** A venue in full: a partner gym or studio. */
export type Gym2VisitorsArgs = {
  input: GymVisitorsInput;
};


/** A venue in full: a partner gym or studio. */
export type Gym2VisitorsFeedArgs = {
  input: GymVisitorsFeedInput;
};

/** What the activities of a venue can be sorted by. */
export type GymActivityOrderByField =
  | 'ACTIVITY_NAME'
  | 'CHECKINS_TOTAL';

/** A member's review of a venue. */
export type GymReview = {
  __typename?: 'GymReview';
  comment?: Maybe<Scalars['String']['output']>;
  /** Unix seconds */
  createdTime?: Maybe<Scalars['Int']['output']>;
  id: Scalars['Int']['output'];
  /** 1 to 5 */
  rating?: Maybe<Scalars['Int']['output']>;
  user?: Maybe<User>;
};

/** The first reviews of a venue. */
export type GymReviewsFeed = {
  __typename?: 'GymReviewsFeed';
  reviews?: Maybe<Array<GymReview>>;
  /** All reviews */
  total?: Maybe<Scalars['Int']['output']>;
};

/** Size of a venue's list of reviews. */
export type GymReviewsFeedInput = {
  first?: InputMaybe<Scalars['Int']['input']>;
};

/** The first visitors of a venue. */
export type GymVisitorsFeed = {
  __typename?: 'GymVisitorsFeed';
  /** All visitors */
  total?: Maybe<Scalars['Int']['output']>;
  visitors?: Maybe<Array<User>>;
};

/** Size of a venue's list of visitors. */
export type GymVisitorsFeedInput = {
  first?: InputMaybe<Scalars['Int']['input']>;
};

/** Always sent empty. */
export type GymVisitorsInput = {
  /** Unused: an input type needs a field */
  _empty?: InputMaybe<Scalars['Boolean']['input']>;
};

/** One page of venues. */
export type GymsFeed = {
  __typename?: 'GymsFeed';
  gyms?: Maybe<Array<Gym2>>;
};

/** Filters, order and size of a list of venues. */
export type GymsFeedInput = {
  /** Venues that offer one of these */
  activityIds?: InputMaybe<Array<Scalars['Int']['input']>>;
  first?: InputMaybe<Scalars['Int']['input']>;
  /** Only favourites of the signed-in user */
  isFavorite?: InputMaybe<Scalars['Boolean']['input']>;
  isOpen?: InputMaybe<Scalars['Boolean']['input']>;
  /** With `long`: the origin of `withinDistance` and of `Gym2.distance` */
  lat?: InputMaybe<Scalars['Float']['input']>;
  long?: InputMaybe<Scalars['Float']['input']>;
  orderBy?: InputMaybe<GymsFeedOrderByInput>;
  search?: InputMaybe<Scalars['String']['input']>;
  /** Miles */
  withinDistance?: InputMaybe<Scalars['Int']['input']>;
};

/** The order of a list of venues. */
export type GymsFeedOrderByInput = {
  direction?: InputMaybe<OrderByDirection>;
  field: GymsOrderByField;
};

/** What a list of venues can be sorted by. */
export type GymsOrderByField =
  | 'name'
  | 'ratingTotal';

/** A member's applause for a feed entry. */
export type HighFive = {
  __typename?: 'HighFive';
  feedItem?: Maybe<FeedItem>;
  id: Scalars['Int']['output'];
  user?: Maybe<User>;
};

/** Which feed entry to applaud. */
export type HighFiveFeedItemInput = {
  feedItemId: Scalars['Int']['input'];
};

/** One span of opening hours, on a 24-hour clock. */
export type HoursRange = {
  __typename?: 'HoursRange';
  closeHours?: Maybe<Scalars['Int']['output']>;
  closeMinutes?: Maybe<Scalars['Int']['output']>;
  openHours?: Maybe<Scalars['Int']['output']>;
  openMinutes?: Maybe<Scalars['Int']['output']>;
};

/** The instructor side of a user. */
export type Instructor = {
  __typename?: 'Instructor';
  /** The activities that the instructor teaches */
  activities?: Maybe<Array<Activity>>;
  /** The marketplace's own rating */
  adminRating?: Maybe<Scalars['Float']['output']>;
  /** Unix seconds */
  approvedTime?: Maybe<Scalars['Int']['output']>;
  bio?: Maybe<Scalars['String']['output']>;
  classSettings?: Maybe<InstructorClassSettings>;
  directMessageSettings?: Maybe<InstructorDirectMessageSettings>;
  /** The signed-in user has reviewed the instructor */
  hasReviewed?: Maybe<Scalars['Boolean']['output']>;
  /** Required for tips, drop-in fees and a subscription price */
  hasValidPayoutAccount?: Maybe<Scalars['Boolean']['output']>;
  /** The same number as the id of `user` */
  id: Scalars['Int']['output'];
  instagramUsername?: Maybe<Scalars['String']['output']>;
  /** The first one is the subscription on sale; empty when the instructor sells none */
  instructorProducts?: Maybe<Array<InstructorProduct>>;
  /** The Instagram account is connected */
  integratedWithInstagram?: Maybe<Scalars['Boolean']['output']>;
  /** Listed publicly */
  isApproved?: Maybe<Scalars['Boolean']['output']>;
  /** The signed-in user follows the instructor */
  isFavorite?: Maybe<Scalars['Boolean']['output']>;
  /** Complete and waiting for approval */
  isReadyForReview?: Maybe<Scalars['Boolean']['output']>;
  /** Average of the instructor's reviews, 1 to 5 */
  rating?: Maybe<Scalars['Float']['output']>;
  ratingTotal?: Maybe<Scalars['Int']['output']>;
  /** The followers, not the paying subscribers */
  subscribers?: Maybe<UsersFeed>;
  /** The number of followers, not of paying subscribers */
  subscribersTotal?: Maybe<Scalars['Int']['output']>;
  /** The public handle in web addresses */
  urlSlug?: Maybe<Scalars['String']['output']>;
  user?: Maybe<User>;
};


/** The instructor side of a user. */
export type InstructorSubscribersArgs = {
  input: UsersFeedInput;
};

/** Which instructor to read, by the public handle. */
export type InstructorByUrlSlugInput = {
  urlSlug: Scalars['String']['input'];
};

/** The rules that an instructor sets for bookings. */
export type InstructorClassSettings = {
  __typename?: 'InstructorClassSettings';
  id: Scalars['Int']['output'];
  /** Hours before the start in which a booking is no longer refunded; null counts as 8 */
  noRefundWindowHours?: Maybe<Scalars['Int']['output']>;
};

/** Who may message an instructor. One rule that holds is enough. */
export type InstructorDirectMessageSettings = {
  __typename?: 'InstructorDirectMessageSettings';
  id: Scalars['Int']['output'];
  /** Those to whom the instructor has written */
  includeConversations?: Maybe<Scalars['Boolean']['output']>;
  /** Anybody with an account */
  includeEveryone?: Maybe<Scalars['Boolean']['output']>;
  includeFollowers?: Maybe<Scalars['Boolean']['output']>;
  /** Those who came to one of the instructor's in-person classes */
  includeInPersonAttendees?: Maybe<Scalars['Boolean']['output']>;
  /** Those who attended one of the instructor's live streams */
  includeLiveStreamAttendees?: Maybe<Scalars['Boolean']['output']>;
  /** Those who pay for the instructor's subscription */
  includeSubscribers?: Maybe<Scalars['Boolean']['output']>;
};

/** A member who began to follow an instructor. */
export type InstructorFavorite = {
  __typename?: 'InstructorFavorite';
  id: Scalars['Int']['output'];
  /** The follower */
  user?: Maybe<User>;
};

/** Which instructor to read. */
export type InstructorInput = {
  id: Scalars['Int']['input'];
};

/** The monthly subscription that an instructor sells. */
export type InstructorProduct = {
  __typename?: 'InstructorProduct';
  id: Scalars['Int']['output'];
  instructor?: Maybe<Instructor>;
  /** Cents a month */
  price?: Maybe<Scalars['Int']['output']>;
};

/** A user's paid subscription to an instructor. */
export type InstructorSubscription = {
  __typename?: 'InstructorSubscription';
  /** Cancelled: ends at `currentPeriodEndTime` instead of renewing */
  cancelsAtPeriodEnd?: Maybe<Scalars['Boolean']['output']>;
  /** Unix seconds */
  currentPeriodEndTime?: Maybe<Scalars['Int']['output']>;
  id: Scalars['Int']['output'];
  instructorProduct?: Maybe<InstructorProduct>;
  status?: Maybe<StripeSubscriptionStatus>;
  /** Unix seconds */
  subscribedAtTime?: Maybe<Scalars['Int']['output']>;
  /** The subscriber */
  user?: Maybe<User>;
};

/** One page of an instructor's paying subscribers. */
export type InstructorSubscriptionsFeed = {
  __typename?: 'InstructorSubscriptionsFeed';
  instructorSubscriptions?: Maybe<Array<InstructorSubscription>>;
  total?: Maybe<Scalars['Int']['output']>;
};

/** Filters and page of an instructor's paying subscribers. */
export type InstructorSubscriptionsFeedInput = {
  first?: InputMaybe<Scalars['Int']['input']>;
  /** Not a count: the id of the last subscription already read */
  offset?: InputMaybe<Scalars['Int']['input']>;
  productId: Scalars['Int']['input'];
  status?: InputMaybe<StripeSubscriptionStatus>;
};

/** A suggestion that was handed to the staff. */
export type InstructorSuggestion = {
  __typename?: 'InstructorSuggestion';
  id: Scalars['Int']['output'];
};

/** One page of instructors. */
export type InstructorsFeed = {
  __typename?: 'InstructorsFeed';
  instructors?: Maybe<Array<Instructor>>;
  total?: Maybe<Scalars['Int']['output']>;
};

/** Filters, order and page of a list of instructors. */
export type InstructorsFeedInput = {
  activityId?: InputMaybe<Scalars['Int']['input']>;
  /** Instructors who teach one of these */
  activityIds?: InputMaybe<Array<Scalars['Int']['input']>>;
  excludeLowRating?: InputMaybe<Scalars['Boolean']['input']>;
  first?: InputMaybe<Scalars['Int']['input']>;
  isApproved?: InputMaybe<Scalars['Boolean']['input']>;
  /** True: only those whom the signed-in user follows; false: only the others */
  isFavorite?: InputMaybe<Scalars['Boolean']['input']>;
  /** With `long`: the origin of `withinDistance` and of the order by distance */
  lat?: InputMaybe<Scalars['Float']['input']>;
  long?: InputMaybe<Scalars['Float']['input']>;
  offset?: InputMaybe<Scalars['Int']['input']>;
  /** Sort keys in order of priority */
  orderBy?: InputMaybe<Array<InstructorsFeedOrderByInput>>;
  search?: InputMaybe<Scalars['String']['input']>;
  /** Miles */
  withinDistance?: InputMaybe<Scalars['Float']['input']>;
};

/** What a list of instructors can be sorted by. */
export type InstructorsFeedOrderByField =
  | 'approvedTime'
  | 'distance'
  /** The number of followers */
  | 'subscribersTotal'
  | 'trending';

/** One sort key of a list of instructors. */
export type InstructorsFeedOrderByInput = {
  direction?: InputMaybe<OrderByDirection>;
  field: InstructorsFeedOrderByField;
};

/** A review of a class. A rating of 0 or null was not given. */
export type LeaveClassReviewInput = {
  classId: Scalars['Int']['input'];
  /** 1 to 5 */
  classRating?: InputMaybe<Scalars['Int']['input']>;
  feedback?: InputMaybe<Scalars['String']['input']>;
  /** 1 to 5 */
  streamQualityRating?: InputMaybe<Scalars['Int']['input']>;
  /** 1 to 5 */
  venueRating?: InputMaybe<Scalars['Int']['input']>;
};

/** A chat entry: either `comment` or `moodId`. */
export type LeaveCommentOnVideoInput = {
  comment?: InputMaybe<Scalars['String']['input']>;
  /** Seconds into the stream or recording; null before the stream began, which is refused */
  elapsedSeconds?: InputMaybe<Scalars['Int']['input']>;
  /** The class */
  id: Scalars['Int']['input'];
  moodId?: InputMaybe<Scalars['Int']['input']>;
};

/** A tip, and how to pay for it. */
export type LeaveTipInput = {
  /** Dollars, at least 3 */
  amount: Scalars['Float']['input'];
  /** Seconds into the stream or recording; null without a class */
  classElapsedSeconds?: InputMaybe<Scalars['Int']['input']>;
  /** The class in which the tip is given */
  classId?: InputMaybe<Scalars['Int']['input']>;
  comment?: InputMaybe<Scalars['String']['input']>;
  instructorId: Scalars['Int']['input'];
  paymentMethodId: Scalars['String']['input'];
};

/** The Facebook account to link. */
export type LinkFacebookAccountInput = {
  /** A secret: the access token that Facebook gave out */
  accessToken: Scalars['String']['input'];
};

/** Which class's live stream to follow. */
export type LiveStreamStatusUpdatedInput = {
  classId: Scalars['Int']['input'];
};

/** What a viewer of a class is doing. */
export type LiveStreamViewStatus =
  | 'LEFT'
  | 'WAITING'
  | 'WATCHING';

/** A phone number with the code that was sent to it. */
export type LoginInput = {
  phoneNumber: Scalars['String']['input'];
  verificationCode: Scalars['String']['input'];
};

/** Which class's recording to unlist. */
export type MarkClassVideosAsPrivateInput = {
  /** The class */
  id: Scalars['Int']['input'];
};

/** Which class's recording to list. */
export type MarkClassVideosAsPublicInput = {
  /** The class */
  id: Scalars['Int']['input'];
};

/** Which messages were seen. */
export type MarkDirectMessagesAsSeenInput = {
  ids: Array<Scalars['Int']['input']>;
};

/** Which notifications were seen. */
export type MarkNotificationsAsSeenInput = {
  ids: Array<Scalars['Int']['input']>;
};

/** A member's own plan. */
export type MemberSubscription = {
  __typename?: 'MemberSubscription';
  /** Cancelled: ends at `nextBillingDate` instead of renewing */
  cancelsAtPeriodEnd?: Maybe<Scalars['Boolean']['output']>;
  /** Allows visits and check-ins at venues */
  hasVenueAccess?: Maybe<Scalars['Boolean']['output']>;
  /** Allows online classes */
  hasVirtualAccess?: Maybe<Scalars['Boolean']['output']>;
  id: Scalars['Int']['output'];
  /** Unix seconds */
  nextBillingDate?: Maybe<Scalars['Int']['output']>;
  plan?: Maybe<StripePlan>;
  status?: Maybe<StripeSubscriptionStatus>;
};

/** The outcome of linking a venue to the booking service Mindbody. */
export type MindbodyActivationLinkResponse =
  | 'ERROR'
  | 'SUCCESS';

/** The state of a venue's link to the booking service Mindbody. */
export type MindbodyStatus =
  | 'ERROR'
  | 'NO_ACCESS'
  | 'NO_SERVICE'
  | 'OK'
  | 'UPDATED';

/** A feeling, shown as an emoji. */
export type Mood = {
  __typename?: 'Mood';
  emoji?: Maybe<Scalars['String']['output']>;
  id: Scalars['Int']['output'];
  name?: Maybe<Scalars['String']['output']>;
  /** Check-ins with this mood at the given venue */
  totalCheckins?: Maybe<Scalars['Int']['output']>;
};


/** A feeling, shown as an emoji. */
export type MoodTotalCheckinsArgs = {
  input: MoodCheckinsTotalInput;
};

/** At which venue to count check-ins with a mood. */
export type MoodCheckinsTotalInput = {
  gymId: Scalars['Int']['input'];
};

/** Always sent empty. */
export type MoodsInput = {
  /** Unused: an input type needs a field */
  _empty?: InputMaybe<Scalars['Boolean']['input']>;
};

/** What can be changed. A mutation answers the record that it changed. */
export type Mutation = {
  __typename?: 'Mutation';
  acceptFriendRequest?: Maybe<FriendRequestRecord>;
  addActivityToQuickPicks?: Maybe<Activity>;
  /** Books the class. For a booked class: stores `calendarEventId` */
  addClassToSchedule?: Maybe<Class>;
  addCommentToFeedItem?: Maybe<FeedItem>;
  /** Answers the signed-in user, who manages the group plan */
  addGroupDependent?: Maybe<User>;
  addGymToFavorites?: Maybe<Gym2>;
  /** Follows the instructor */
  addInstructorToFavorites?: Maybe<Instructor>;
  /** Stores a card, or makes a stored one the default. Answers the signed-in user */
  addPaymentMethod?: Maybe<User>;
  /** Answers the other user */
  blockDirectMessage?: Maybe<User>;
  cancelClass?: Maybe<Class>;
  /** Cancels the rest of a weekly series */
  cancelClassRepeatRule?: Maybe<RepeatRule>;
  cancelFriendRequest?: Maybe<FriendRequestRecord>;
  /** The subscription stays in force to the end of the paid period. Answers the signed-in user */
  cancelInstructorSubscription?: Maybe<User>;
  /** Answers the signed-in user */
  cancelSubscription?: Maybe<User>;
  /** True when the code is right. The same code is accepted once more by `registerUser` */
  checkVerificationCode?: Maybe<Scalars['Boolean']['output']>;
  checkin?: Maybe<Checkin>;
  /** Answers the signed-in user, who needs a billing account before a card can be stored */
  createBillingAccount?: Maybe<User>;
  /** Schedules one class */
  createClass?: Maybe<Class>;
  createClassDetail?: Maybe<ClassDetail>;
  /** Schedules a weekly series */
  createClassSchedule?: Maybe<ClassSchedule>;
  createInstructorProduct?: Maybe<Instructor>;
  /** Creates the live stream of a class, with its `streamKey` */
  createLiveStream?: Maybe<Class>;
  createPayoutAccountLink?: Maybe<PayoutAccountLink>;
  declineFriendRequest?: Maybe<FriendRequestRecord>;
  deleteClass?: Maybe<Class>;
  deleteClassDetail?: Maybe<ClassDetail>;
  endLiveStream?: Maybe<Class>;
  highFiveFeedItem?: Maybe<FeedItem>;
  /** Stores the signed-in member's one review of a class, or replaces it */
  leaveClassReview?: Maybe<Class>;
  leaveCommentOnVideo?: Maybe<Class>;
  leaveTip?: Maybe<Tip>;
  /** Answers the signed-in user */
  linkFacebookAccount?: Maybe<User>;
  login?: Maybe<AuthPayload>;
  markAccountAsPrivate?: Maybe<User>;
  markAccountAsPublic?: Maybe<User>;
  /** Unlists the recording */
  markClassVideosAsPrivate?: Maybe<Class>;
  markClassVideosAsPublic?: Maybe<Class>;
  /** Answers the messages marked */
  markDirectMessagesAsSeen?: Maybe<Array<DirectMessageRecord>>;
  /** Answers the notifications marked */
  markNotificationsAsSeen?: Maybe<Array<Notification>>;
  /** Signs a member of staff in to another user's account; staff only */
  proxyLogin?: Maybe<AuthPayload>;
  /** Puts the check-in into the feed */
  publishCheckin?: Maybe<Checkin>;
  /** Pays the drop-in fee and books the class */
  purchaseClass?: Maybe<Class>;
  /** `purchaseClass` for a caller without an account */
  purchaseClassAsGuest?: Maybe<PurchaseClassAsGuestPayload>;
  /** Turns the account that a guest's purchase made into a full one */
  registerAnonymousUser?: Maybe<AuthPayload>;
  registerUser?: Maybe<AuthPayload>;
  removeActivityFromQuickPicks?: Maybe<Activity>;
  removeClassFromSchedule?: Maybe<Class>;
  removeCommentFromFeedItem?: Maybe<FeedItem>;
  /** Answers the signed-in user, who manages the group plan */
  removeGroupDependent?: Maybe<User>;
  removeGymFromFavorites?: Maybe<Gym2>;
  removeHighFiveFromFeedItem?: Maybe<FeedItem>;
  /** Stops following the instructor */
  removeInstructorFromFavorites?: Maybe<Instructor>;
  /** Takes a cancellation back. Answers the signed-in user */
  renewInstructorSubscription?: Maybe<User>;
  /** Answers the other user */
  reportDirectMessage?: Maybe<User>;
  reportFeedItem?: Maybe<FeedItem>;
  reviewGym?: Maybe<Gym2>;
  reviewInstructor?: Maybe<Instructor>;
  sendBuddyPass?: Maybe<BuddyPass>;
  sendDirectMessage?: Maybe<DirectMessageRecord>;
  /** Sends one message to each person of a group of the class */
  sendDirectMessageToClass?: Maybe<SendDirectMessageToClassPayload>;
  sendFriendRequests?: Maybe<Array<FriendRequestRecord>>;
  /** Texts a code to the number; true when it was sent */
  sendVerificationCode?: Maybe<Scalars['Boolean']['output']>;
  /** Reports that the caller waits, watches or has left; signed-out callers too */
  setVideoViewStatus?: Maybe<SetVideoViewStatusPayload>;
  /** Saves a recording */
  starClass?: Maybe<Class>;
  /** Starts a plan, paid with the default card. Answers the signed-in user */
  subscribe?: Maybe<User>;
  /** Answers the signed-in user, with the new subscription */
  subscribeToInstructor?: Maybe<User>;
  suggestInstructor?: Maybe<InstructorSuggestion>;
  /** Answers the other user */
  unblockDirectMessage?: Maybe<User>;
  /** Answers the former friend */
  unfriend?: Maybe<User>;
  unstarClass?: Maybe<Class>;
  updateCheckinActivities?: Maybe<Checkin>;
  updateCheckinComment?: Maybe<Checkin>;
  updateCheckinMood?: Maybe<Checkin>;
  updateCheckinPrivacy?: Maybe<Checkin>;
  updateCheckinTaggedUsers?: Maybe<Checkin>;
  updateClass?: Maybe<Class>;
  updateClassDetail?: Maybe<ClassDetail>;
  /** Answers the signed-in user */
  updateInstructorActivities?: Maybe<User>;
  /** Answers the signed-in user */
  updateInstructorBio?: Maybe<User>;
  /** Answers the signed-in user */
  updateInstructorClassSettings?: Maybe<User>;
  /** Answers the signed-in user */
  updateInstructorDirectMessageSettings?: Maybe<User>;
  /** Answers the signed-in user */
  updateInstructorInstagram?: Maybe<User>;
  updateInstructorProductPrice?: Maybe<Instructor>;
  updateUserLocation?: Maybe<User>;
  updateUserName?: Maybe<User>;
  uploadCheckinPhoto?: Maybe<Checkin>;
  uploadUserPhoto?: Maybe<User>;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationAcceptFriendRequestArgs = {
  input: AcceptFriendRequestInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationAddActivityToQuickPicksArgs = {
  activityId: Scalars['Int']['input'];
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationAddClassToScheduleArgs = {
  input: AddClassToScheduleInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationAddCommentToFeedItemArgs = {
  input: AddCommentToFeedItemInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationAddGroupDependentArgs = {
  input: AddGroupDependentInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationAddGymToFavoritesArgs = {
  gymId: Scalars['Int']['input'];
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationAddInstructorToFavoritesArgs = {
  input: AddInstructorToFavoritesInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationAddPaymentMethodArgs = {
  input: AddPaymentMethodInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationBlockDirectMessageArgs = {
  input: BlockDirectMessageInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationCancelClassArgs = {
  input: CancelClassInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationCancelClassRepeatRuleArgs = {
  input: CancelClassRepeatRuleInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationCancelFriendRequestArgs = {
  input: CancelFriendRequestInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationCancelInstructorSubscriptionArgs = {
  input: CancelInstructorSubscriptionInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationCancelSubscriptionArgs = {
  input: CancelSubscriptionInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationCheckVerificationCodeArgs = {
  input: CheckVerificationCodeInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationCheckinArgs = {
  input: CheckinInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationCreateClassArgs = {
  input: CreateClassInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationCreateClassDetailArgs = {
  input: CreateClassDetailInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationCreateClassScheduleArgs = {
  input: CreateClassScheduleInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationCreateInstructorProductArgs = {
  input: CreateInstructorProductInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationCreateLiveStreamArgs = {
  input: CreateLiveStreamInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationCreatePayoutAccountLinkArgs = {
  input: CreatePayoutAccountLinkInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationDeclineFriendRequestArgs = {
  input: DeclineFriendRequestInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationDeleteClassArgs = {
  input: DeleteClassInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationDeleteClassDetailArgs = {
  input: DeleteClassDetailInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationEndLiveStreamArgs = {
  input: EndLiveStreamInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationHighFiveFeedItemArgs = {
  input: HighFiveFeedItemInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationLeaveClassReviewArgs = {
  input: LeaveClassReviewInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationLeaveCommentOnVideoArgs = {
  input: LeaveCommentOnVideoInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationLeaveTipArgs = {
  input: LeaveTipInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationLinkFacebookAccountArgs = {
  input: LinkFacebookAccountInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationLoginArgs = {
  input: LoginInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationMarkClassVideosAsPrivateArgs = {
  input: MarkClassVideosAsPrivateInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationMarkClassVideosAsPublicArgs = {
  input: MarkClassVideosAsPublicInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationMarkDirectMessagesAsSeenArgs = {
  input: MarkDirectMessagesAsSeenInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationMarkNotificationsAsSeenArgs = {
  input: MarkNotificationsAsSeenInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationProxyLoginArgs = {
  input: ProxyLoginInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationPublishCheckinArgs = {
  input: PublishCheckinInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationPurchaseClassArgs = {
  input: PurchaseClassInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationPurchaseClassAsGuestArgs = {
  input: PurchaseClassAsGuestInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationRegisterAnonymousUserArgs = {
  input: RegisterAnonymousUserInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationRegisterUserArgs = {
  input: RegisterUserInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationRemoveActivityFromQuickPicksArgs = {
  activityId: Scalars['Int']['input'];
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationRemoveClassFromScheduleArgs = {
  input: RemoveClassFromScheduleInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationRemoveCommentFromFeedItemArgs = {
  input: RemoveCommentFromFeedItemInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationRemoveGroupDependentArgs = {
  input: RemoveGroupDependentInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationRemoveGymFromFavoritesArgs = {
  gymId: Scalars['Int']['input'];
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationRemoveHighFiveFromFeedItemArgs = {
  input: RemoveHighFiveFromFeedItemInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationRemoveInstructorFromFavoritesArgs = {
  input: RemoveInstructorFromFavoritesInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationRenewInstructorSubscriptionArgs = {
  input: RenewInstructorSubscriptionInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationReportDirectMessageArgs = {
  input: ReportDirectMessageInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationReportFeedItemArgs = {
  input: ReportFeedItemInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationReviewGymArgs = {
  input: ReviewGymInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationReviewInstructorArgs = {
  input: ReviewInstructorInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationSendBuddyPassArgs = {
  input: SendBuddyPassInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationSendDirectMessageArgs = {
  input: SendDirectMessageInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationSendDirectMessageToClassArgs = {
  input: SendDirectMessageToClassInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationSendFriendRequestsArgs = {
  input: SendFriendRequestsInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationSendVerificationCodeArgs = {
  input: SendVerificationCodeInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationSetVideoViewStatusArgs = {
  input: SetVideoViewStatusInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationStarClassArgs = {
  input: StarClassInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationSubscribeArgs = {
  input: SubscribeInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationSubscribeToInstructorArgs = {
  input: SubscribeToInstructorInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationSuggestInstructorArgs = {
  input: SuggestInstructorInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationUnblockDirectMessageArgs = {
  input: UnblockDirectMessageInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationUnfriendArgs = {
  input: UnfriendInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationUnstarClassArgs = {
  input: UnstarClassInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationUpdateCheckinActivitiesArgs = {
  input: UpdateCheckinActivitiesInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationUpdateCheckinCommentArgs = {
  input: UpdateCheckinCommentInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationUpdateCheckinMoodArgs = {
  input: UpdateCheckinMoodInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationUpdateCheckinPrivacyArgs = {
  input: UpdateCheckinPrivacyInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationUpdateCheckinTaggedUsersArgs = {
  input: UpdateCheckinTaggedUsersInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationUpdateClassArgs = {
  input: UpdateClassInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationUpdateClassDetailArgs = {
  input: UpdateClassDetailInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationUpdateInstructorActivitiesArgs = {
  input: UpdateInstructorActivitiesInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationUpdateInstructorBioArgs = {
  input: UpdateInstructorBioInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationUpdateInstructorClassSettingsArgs = {
  input: UpdateInstructorClassSettingsInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationUpdateInstructorDirectMessageSettingsArgs = {
  input: UpdateInstructorDirectMessageSettingsInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationUpdateInstructorInstagramArgs = {
  input: UpdateInstructorInstagramInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationUpdateInstructorProductPriceArgs = {
  input: UpdateInstructorProductPriceInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationUpdateUserLocationArgs = {
  input: UpdateUserLocationInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationUpdateUserNameArgs = {
  input: UpdateUserNameInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationUploadCheckinPhotoArgs = {
  input: UploadCheckinPhotoInput;
};


/** What can be changed. A mutation answers the record that it changed. */
export type MutationUploadUserPhotoArgs = {
  input: UploadUserPhotoInput;
};

/** The state of the connection over which a class is broadcast. */
export type MuxLiveStreamStatus =
  | 'ACTIVE'
  | 'CONNECTED'
  | 'DISCONNECTED'
  | 'IDLE';

/**
 * Something that happened for the signed-in user. At most one of the fields below `seenTime` is set, and tells what it
 * was; none is set when a feed entry of the user was reported.
 */
export type Notification = {
  __typename?: 'Notification';
  /** A member booked a class of the user */
  bookedClass?: Maybe<ClassBooking>;
  /** A class that the user had booked was cancelled */
  classCancelled?: Maybe<Class>;
  /** A member reviewed a class of the user */
  classReview?: Maybe<ClassReview>;
  /** A class that the user has booked was changed */
  classUpdated?: Maybe<Class>;
  /** The same, with a message */
  classUpdatedWithNote?: Maybe<ClassUpdateNote>;
  /** Unix seconds */
  createdTime?: Maybe<Scalars['Int']['output']>;
  directMessage?: Maybe<DirectMessageRecord>;
  /** A member began to follow the user */
  favoritedInstructor?: Maybe<InstructorFavorite>;
  /** A comment on a feed entry of the user */
  feedItemComment?: Maybe<FeedItemComment>;
  /** A high five for a feed entry of the user */
  feedItemHighFive?: Maybe<HighFive>;
  /** A friend booked a class that the user has booked */
  friendAttendingClass?: Maybe<FriendAttendance>;
  /** Received, when the user is its recipient; accepted, when the user is its sender */
  friendRequest?: Maybe<FriendRequestRecord>;
  /** The user was added to a group */
  group?: Maybe<Group>;
  id: Scalars['Int']['output'];
  /** A class that the user attended waits for a review */
  inPersonReviewReminder?: Maybe<ReviewReminder>;
  /** A contact of the user joined */
  registeredUser?: Maybe<User>;
  /** Unix seconds; null while unseen */
  seenTime?: Maybe<Scalars['Int']['output']>;
  /** A friend shared a class with the user */
  share?: Maybe<Share>;
  /** A member who now pays for the user's subscription */
  subscribedInstructor?: Maybe<User>;
  /** The user was tagged in a feed entry */
  taggedInFeedItem?: Maybe<FeedItem>;
  /** An uploaded video of the user is ready */
  videoUploadProcessed?: Maybe<Class>;
};

/** The newest notifications of the signed-in user. */
export type NotificationsFeed = {
  __typename?: 'NotificationsFeed';
  notifications?: Maybe<Array<Notification>>;
};

/** Filters and size of the list of notifications. */
export type NotificationsFeedInput = {
  first?: InputMaybe<Scalars['Int']['input']>;
  lat?: InputMaybe<Scalars['Float']['input']>;
  long?: InputMaybe<Scalars['Float']['input']>;
  /** Seen notifications too */
  showSeen?: InputMaybe<Scalars['Boolean']['input']>;
};

/** The direction in which a list is sorted. */
export type OrderByDirection =
  | 'ASC'
  | 'DESC';

/** A stored payment card. */
export type PaymentMethod = {
  __typename?: 'PaymentMethod';
  /** In lower case: amex, discover, mastercard, visa or another */
  cardBrand?: Maybe<Scalars['String']['output']>;
  /** 1 to 12 */
  cardExpirationMonth?: Maybe<Scalars['Int']['output']>;
  /** Four digits */
  cardExpirationYear?: Maybe<Scalars['Int']['output']>;
  cardLast4?: Maybe<Scalars['String']['output']>;
  /** The card processor's id, sent as `paymentMethodId` */
  id: Scalars['String']['output'];
  /** The one that plans are paid with */
  isDefault?: Maybe<Scalars['Boolean']['output']>;
  /** card, or another kind */
  type?: Maybe<Scalars['String']['output']>;
};

/** Whether a payment arrangement is active. */
export type PaymentStatus =
  | 'ACTIVE'
  | 'INACTIVE';

/** How far a bank account for payouts has been verified. */
export type PayoutAccountBankStatus =
  | 'ERRORED'
  | 'NEW'
  | 'VALIDATED'
  | 'VERIFICATION_FAILED'
  | 'VERIFIED';

/** Brands of a card for payouts. */
export type PayoutAccountCardBrand =
  | 'AMERICAN_EXPRESS'
  | 'DINERS_CLUB'
  | 'DISCOVER'
  | 'JCB'
  | 'MASTERCARD'
  | 'UNIONPAY'
  | 'UNKNOWN'
  | 'VISA';

/** Kinds of card for payouts. */
export type PayoutAccountCardFunding =
  | 'CREDIT'
  | 'DEBIT'
  | 'PREPAID'
  | 'UNKNOWN';

/** Countries in which an instructor can be paid. */
export type PayoutAccountCountryCode =
  | 'CA'
  | 'US';

/** The way into the hosted pages on which an instructor sets up payouts. */
export type PayoutAccountLink = {
  __typename?: 'PayoutAccountLink';
  /** Web address */
  link?: Maybe<Scalars['String']['output']>;
};

/** Where an instructor's earnings are paid to. */
export type PayoutAccountType =
  | 'BANK_ACCOUNT'
  | 'CARD';

/** The account that a member of staff signs in to. */
export type ProxyLoginInput = {
  /** The user to act as */
  userId: Scalars['Int']['input'];
  /** The code that was sent to the caller's own phone */
  verificationCode: Scalars['String']['input'];
};

/** Which check-in to publish. */
export type PublishCheckinInput = {
  id: Scalars['Int']['input'];
};

/** Which class a guest pays for, and how, with the guest's data as typed. */
export type PurchaseClassAsGuestInput = {
  email: Scalars['String']['input'];
  firstname: Scalars['String']['input'];
  /** The class */
  id: Scalars['Int']['input'];
  lastname: Scalars['String']['input'];
  paymentMethodId: Scalars['String']['input'];
  phoneNumber: Scalars['String']['input'];
  /** Texts the guest a code for `registerAnonymousUser` */
  shouldSendVerificationCode: Scalars['Boolean']['input'];
};

/** The booking that a guest paid for. */
export type PurchaseClassAsGuestPayload = {
  __typename?: 'PurchaseClassAsGuestPayload';
  class?: Maybe<Class>;
  /** The account that holds the booking */
  user?: Maybe<User>;
};

/** Which class to pay for, and how. */
export type PurchaseClassInput = {
  /** The class */
  id: Scalars['Int']['input'];
  paymentMethodId: Scalars['String']['input'];
};

/** What can be read. */
export type Query = {
  __typename?: 'Query';
  /** The features switched on for the caller; answered to signed-out callers too */
  accessFlags?: Maybe<Array<AccessFlag>>;
  activities?: Maybe<Array<Activity>>;
  activity?: Maybe<Activity>;
  checkinsFeed?: Maybe<CheckinsFeed>;
  /** Cities to choose a home location from */
  citiesWithoutGyms?: Maybe<Array<City>>;
  class?: Maybe<Class>;
  classDetail?: Maybe<ClassDetail>;
  /** The signed-in instructor's templates, deleted ones included */
  classDetails?: Maybe<Array<ClassDetail>>;
  /** The members who booked a class and did not come */
  classNoShowsFeed?: Maybe<ClassNoShowsFeed>;
  /** Without `classId` and `userId`: the reviews of the signed-in instructor's classes */
  classReviewsFeed?: Maybe<ClassReviewsFeed>;
  /** The members who booked a class */
  classScheduledAttendeesFeed?: Maybe<ClassScheduledAttendeesFeed>;
  /** The members who watched a class; for the class's own instructor only */
  classViewersFeed?: Maybe<ClassViewersFeed>;
  classesFeed?: Maybe<ClassesFeed>;
  directMessageConversationsFeed?: Maybe<DirectMessageConversationsFeed>;
  directMessagesFeed?: Maybe<DirectMessagesFeed>;
  feedFeed?: Maybe<FeedFeed>;
  feedItem?: Maybe<FeedItem>;
  googlePlace?: Maybe<GooglePlace>;
  googlePlaces?: Maybe<Array<GooglePlace>>;
  /** `lat` and `long` are the position from which `distance` is measured */
  gym?: Maybe<Gym2>;
  gymsFeed?: Maybe<GymsFeed>;
  /** An unknown id is an error whose message contains "not found" */
  instructor?: Maybe<Instructor>;
  /** An unknown handle is an error whose message contains "not found" */
  instructorByUrlSlug?: Maybe<Instructor>;
  /** The paying subscribers of a product */
  instructorSubscriptionsFeed?: Maybe<InstructorSubscriptionsFeed>;
  instructorsFeed?: Maybe<InstructorsFeed>;
  moods?: Maybe<Array<Mood>>;
  notificationsFeed?: Maybe<NotificationsFeed>;
  /** Without `classId` and `userId`: the tips to the signed-in instructor */
  tipsFeed?: Maybe<TipsFeed>;
  user?: Maybe<User>;
  /** The account that has the phone number; null when there is none */
  userByPhoneNumber?: Maybe<User>;
  usersFeed?: Maybe<UsersFeed>;
};


/** What can be read. */
export type QueryAccessFlagsArgs = {
  input: AccessFlagsInput;
};


/** What can be read. */
export type QueryActivityArgs = {
  input: ActivityInput;
};


/** What can be read. */
export type QueryCheckinsFeedArgs = {
  input: CheckinsFeedInput;
};


/** What can be read. */
export type QueryCitiesWithoutGymsArgs = {
  input: QueryCitiesWithoutGymsInput;
};


/** What can be read. */
export type QueryClassArgs = {
  input: ClassInput;
};


/** What can be read. */
export type QueryClassDetailArgs = {
  input: ClassDetailInput;
};


/** What can be read. */
export type QueryClassNoShowsFeedArgs = {
  input: ClassNoShowsFeedInput;
};


/** What can be read. */
export type QueryClassReviewsFeedArgs = {
  input: ClassReviewsFeedInput;
};


/** What can be read. */
export type QueryClassScheduledAttendeesFeedArgs = {
  input: ClassScheduledAttendeesFeedInput;
};


/** What can be read. */
export type QueryClassViewersFeedArgs = {
  input: ClassViewersFeedInput;
};


/** What can be read. */
export type QueryClassesFeedArgs = {
  input: ClassesFeedInput;
};


/** What can be read. */
export type QueryDirectMessageConversationsFeedArgs = {
  input: DirectMessageConversationsFeedInput;
};


/** What can be read. */
export type QueryDirectMessagesFeedArgs = {
  input: DirectMessagesFeedInput;
};


/** What can be read. */
export type QueryFeedFeedArgs = {
  input: FeedFeedInput;
};


/** What can be read. */
export type QueryFeedItemArgs = {
  input: FeedItemInput;
};


/** What can be read. */
export type QueryGooglePlaceArgs = {
  input: GooglePlaceInput;
};


/** What can be read. */
export type QueryGooglePlacesArgs = {
  input: GooglePlacesInput;
};


/** What can be read. */
export type QueryGymArgs = {
  id: Scalars['Int']['input'];
  lat?: InputMaybe<Scalars['Float']['input']>;
  long?: InputMaybe<Scalars['Float']['input']>;
};


/** What can be read. */
export type QueryGymsFeedArgs = {
  input: GymsFeedInput;
};


/** What can be read. */
export type QueryInstructorArgs = {
  input: InstructorInput;
};


/** What can be read. */
export type QueryInstructorByUrlSlugArgs = {
  input: InstructorByUrlSlugInput;
};


/** What can be read. */
export type QueryInstructorSubscriptionsFeedArgs = {
  input: InstructorSubscriptionsFeedInput;
};


/** What can be read. */
export type QueryInstructorsFeedArgs = {
  input: InstructorsFeedInput;
};


/** What can be read. */
export type QueryMoodsArgs = {
  input: MoodsInput;
};


/** What can be read. */
export type QueryNotificationsFeedArgs = {
  input: NotificationsFeedInput;
};


/** What can be read. */
export type QueryTipsFeedArgs = {
  input: TipsFeedInput;
};


/** What can be read. */
export type QueryUserArgs = {
  input: UserInput;
};


/** What can be read. */
export type QueryUserByPhoneNumberArgs = {
  input: UserByPhoneNumberInput;
};


/** What can be read. */
export type QueryUsersFeedArgs = {
  input: UsersFeedInput;
};

/** A search for cities. */
export type QueryCitiesWithoutGymsInput = {
  /** May be empty */
  search: Scalars['String']['input'];
};

/** The code that completes a guest's account. */
export type RegisterAnonymousUserInput = {
  phoneNumber: Scalars['String']['input'];
  /** Null when nothing was typed */
  verificationCode?: InputMaybe<Scalars['String']['input']>;
};

/** The data of a new account. */
export type RegisterUserInput = {
  email: Scalars['String']['input'];
  firstname: Scalars['String']['input'];
  lastname: Scalars['String']['input'];
  phoneNumber: Scalars['String']['input'];
  verificationCode: Scalars['String']['input'];
};

/** Which booking to take back. */
export type RemoveClassFromScheduleInput = {
  /** The class */
  id: Scalars['Int']['input'];
};

/** Which comment to delete. */
export type RemoveCommentFromFeedItemInput = {
  /** The comment, not the feed entry */
  id: Scalars['Int']['input'];
};

/** Whom to remove from the signed-in member's group plan. */
export type RemoveGroupDependentInput = {
  dependentId: Scalars['Int']['input'];
};

/** Which feed entry to applaud no longer. */
export type RemoveHighFiveFromFeedItemInput = {
  feedItemId: Scalars['Int']['input'];
};

/** Which instructor to follow no longer. */
export type RemoveInstructorFromFavoritesInput = {
  instructorId: Scalars['Int']['input'];
};

/** Which cancelled subscription to keep. */
export type RenewInstructorSubscriptionInput = {
  subscriptionId: Scalars['Int']['input'];
};

/** A weekday and time at which a class repeats. */
export type RepeatRule = {
  __typename?: 'RepeatRule';
  day?: Maybe<Weekday>;
  id: Scalars['Int']['output'];
  /** HH:mm on a 24-hour clock, without a time zone */
  time?: Maybe<Scalars['String']['output']>;
};

/** A weekday and time at which a class shall repeat. */
export type RepeatRuleInput = {
  day: Weekday;
  /** HH:mm on a 24-hour clock, in the instructor's local time */
  time: Scalars['String']['input'];
};

/** Whose messages to report. */
export type ReportDirectMessageInput = {
  userId: Scalars['Int']['input'];
};

/** Which feed entry to report. */
export type ReportFeedItemInput = {
  id: Scalars['Int']['input'];
};

/** A review of a venue. */
export type ReviewGymInput = {
  /** May be empty */
  comment: Scalars['String']['input'];
  /** The venue */
  id: Scalars['Int']['input'];
  /** 1 to 5 */
  rating: Scalars['Int']['input'];
};

/** A review of an instructor. */
export type ReviewInstructorInput = {
  /** May be empty */
  comment: Scalars['String']['input'];
  /** The instructor */
  id: Scalars['Int']['input'];
  /** 1 to 5 */
  rating: Scalars['Int']['input'];
};

/** A class that waits for a review. */
export type ReviewReminder = {
  __typename?: 'ReviewReminder';
  class?: Maybe<Class>;
  id: Scalars['Int']['output'];
};

/** A member who booked a class. */
export type ScheduledAttendee = {
  __typename?: 'ScheduledAttendee';
  /** The same number as the id of `user` */
  id: Scalars['Int']['output'];
  user?: Maybe<User>;
};

/** Who receives a buddy pass. */
export type SendBuddyPassInput = {
  /** In E.164 form */
  phoneNumber: Scalars['String']['input'];
};

/** A message to a user. */
export type SendDirectMessageInput = {
  message: Scalars['String']['input'];
  /** The recipient */
  userId: Scalars['Int']['input'];
};

/** A message to the people of a class. */
export type SendDirectMessageToClassInput = {
  classId: Scalars['Int']['input'];
  /** Left out while none is chosen */
  group?: InputMaybe<ClassMessageGroup>;
  message: Scalars['String']['input'];
};

/** The messages that were sent to the people of a class. */
export type SendDirectMessageToClassPayload = {
  __typename?: 'SendDirectMessageToClassPayload';
  directMessages?: Maybe<Array<DirectMessageRecord>>;
};

/** Whom to ask to be friends. */
export type SendFriendRequestsInput = {
  recipientIds: Array<Scalars['Int']['input']>;
};

/** Where to send a verification code. */
export type SendVerificationCodeInput = {
  /** As typed */
  phoneNumber: Scalars['String']['input'];
  /** The number must not belong to an account */
  shouldVerifyNotUser?: InputMaybe<Scalars['Boolean']['input']>;
  /** The number must belong to an account */
  shouldVerifyUser?: InputMaybe<Scalars['Boolean']['input']>;
};

/** What a viewer is doing. */
export type SetVideoViewStatusInput = {
  /** As received earlier by a signed-out viewer; null at first */
  anonymousUserId?: InputMaybe<Scalars['String']['input']>;
  classId: Scalars['Int']['input'];
  status: LiveStreamViewStatus;
  /** The first part of the recording; left out when there is none and with LEFT */
  videoId?: InputMaybe<Scalars['Int']['input']>;
};

/** The class after a viewer's report, with its new counts. */
export type SetVideoViewStatusPayload = {
  __typename?: 'SetVideoViewStatusPayload';
  /** Given to a signed-out viewer, who sends it with every further report */
  anonymousUserId?: Maybe<Scalars['String']['output']>;
  class?: Maybe<Class>;
};

/** A class that a member shared with friends. */
export type Share = {
  __typename?: 'Share';
  class?: Maybe<Class>;
  comment?: Maybe<Scalars['String']['output']>;
  id: Scalars['Int']['output'];
  sharer?: Maybe<User>;
};

/** Which recording to save. */
export type StarClassInput = {
  classId: Scalars['Int']['input'];
};

/** Kinds of billing object. */
export type StripeDatabaseObjectType =
  | 'INVOICES'
  | 'PRICES'
  | 'REFUNDS'
  | 'SUBSCRIPTIONS';

/** Plans that members can have. */
export type StripePlan =
  /** No longer sold */
  | 'ALL_STAR'
  /** Paid by a company; the member can neither change nor cancel it */
  | 'CORPORATE'
  /** A group plan with seats for dependents */
  | 'LEGACY'
  /** No longer sold */
  | 'PRO'
  /** No longer sold */
  | 'ROOKIE'
  /** Online classes; on sale */
  | 'VIRTUAL'
  /** Online classes and visits to the venues of a region; on sale */
  | 'VIRTUAL_PLUS_VENUE';

/** Whether a price is charged once or again and again. */
export type StripePriceType =
  | 'ONE_TIME'
  | 'RECURRING';

/** The payment service's state of a subscription: to a plan or to an instructor. */
export type StripeSubscriptionStatus =
  | 'active'
  | 'canceled'
  | 'incomplete'
  | 'incomplete_expired'
  | 'past_due'
  | 'trialing'
  | 'unpaid';

/** Which plan to buy. */
export type SubscribeInput = {
  /** The instructor who referred the member */
  instructorId?: InputMaybe<Scalars['Int']['input']>;
  plan: StripePlan;
};

/** Which subscription to buy, and how to pay for it. */
export type SubscribeToInstructorInput = {
  paymentMethodId: Scalars['String']['input'];
  productId: Scalars['Int']['input'];
};

/** What is pushed when it changes, to those whom it concerns. */
export type Subscription = {
  __typename?: 'Subscription';
  /** A user whose buddy passes changed: the sender or the receiver */
  buddyPassSent?: Maybe<User>;
  classAdded?: Maybe<Class>;
  /** The class, after each new comment, mood or tip */
  classComment?: Maybe<Class>;
  /** A class that ended, was cancelled or was deleted */
  classOver?: Maybe<Class>;
  /** A class that was booked or unbooked */
  classScheduledAttendeesUpdated?: Maybe<Class>;
  directMessageSent?: Maybe<DirectMessageRecord>;
  feedItemAdded?: Maybe<FeedItem>;
  feedItemCommentsUpdated?: Maybe<FeedItem>;
  feedItemHighFivesUpdated?: Maybe<FeedItem>;
  friendRequestAccepted?: Maybe<FriendRequestRecord>;
  /** The signed-in instructor, when the payout account changed */
  instructorPayoutAccountUpdated?: Maybe<Instructor>;
  liveStreamStatusUpdated?: Maybe<Class>;
  /** A new check-in of the signed-in member */
  newCheckin?: Maybe<Checkin>;
  newNotification?: Maybe<Notification>;
  /** A notification that was withdrawn */
  removeNotification?: Maybe<Notification>;
  reportedFeedItem?: Maybe<FeedItem>;
  /** The users who are friends no longer */
  unfriended?: Maybe<Array<User>>;
  /** A user whose account became private or public */
  userPrivacyUpdated?: Maybe<User>;
};


/** What is pushed when it changes, to those whom it concerns. */
export type SubscriptionClassCommentArgs = {
  input: ClassCommentInput;
};


/** What is pushed when it changes, to those whom it concerns. */
export type SubscriptionDirectMessageSentArgs = {
  input: DirectMessageSentInput;
};


/** What is pushed when it changes, to those whom it concerns. */
export type SubscriptionLiveStreamStatusUpdatedArgs = {
  input: LiveStreamStatusUpdatedInput;
};

/** An instructor whom the signed-in user would like to find here. */
export type SuggestInstructorInput = {
  additionalInformation?: InputMaybe<Scalars['String']['input']>;
  firstname: Scalars['String']['input'];
  /** Without the at sign */
  instagramUsername?: InputMaybe<Scalars['String']['input']>;
  lastname: Scalars['String']['input'];
  /** As typed */
  phoneNumber?: InputMaybe<Scalars['String']['input']>;
};

/** Image formats of a still picture. */
export type ThumbnailType =
  | 'JPG';

/** A span of time. */
export type TimeRangeInput = {
  /** Unix seconds; the last second inside the span */
  end: Scalars['Int']['input'];
  /** Unix seconds */
  start: Scalars['Int']['input'];
};

/** A tip to an instructor. */
export type Tip = {
  __typename?: 'Tip';
  /** Dollars */
  amount?: Maybe<Scalars['Float']['output']>;
  /** Null for a tip without a class */
  class?: Maybe<Class>;
  comment?: Maybe<Scalars['String']['output']>;
  /** Unix seconds */
  createdTime?: Maybe<Scalars['Int']['output']>;
  id: Scalars['Int']['output'];
  /** Who received it */
  instructor?: Maybe<Instructor>;
  /** Who gave it */
  user?: Maybe<User>;
};

/** One page of tips. */
export type TipsFeed = {
  __typename?: 'TipsFeed';
  /** Dollars, over all tips that match */
  amountTotal?: Maybe<Scalars['Float']['output']>;
  tips?: Maybe<Array<Tip>>;
  total?: Maybe<Scalars['Int']['output']>;
};

/** Filters and page of a list of tips. */
export type TipsFeedInput = {
  classId?: InputMaybe<Scalars['Int']['input']>;
  first?: InputMaybe<Scalars['Int']['input']>;
  offset?: InputMaybe<Scalars['Int']['input']>;
  timeRange?: InputMaybe<TimeRangeInput>;
  /** Who gave the tip */
  userId?: InputMaybe<Scalars['Int']['input']>;
};

/** Whose messages to allow again. */
export type UnblockDirectMessageInput = {
  userId: Scalars['Int']['input'];
};

/** Whose friendship to end. */
export type UnfriendInput = {
  userId: Scalars['Int']['input'];
};

/** Which recording to save no longer. */
export type UnstarClassInput = {
  classId: Scalars['Int']['input'];
};

/** What a member did during a visit. */
export type UpdateCheckinActivitiesInput = {
  /** Replaces the whole list */
  activityIds: Array<Scalars['Int']['input']>;
  /** The check-in */
  id: Scalars['Int']['input'];
};

/** The comment on a visit. */
export type UpdateCheckinCommentInput = {
  comment?: InputMaybe<Scalars['String']['input']>;
  /** The check-in */
  id: Scalars['Int']['input'];
};

/** The mood of a visit. */
export type UpdateCheckinMoodInput = {
  /** The check-in */
  id: Scalars['Int']['input'];
  /** Null takes the mood back */
  moodId?: InputMaybe<Scalars['Int']['input']>;
};

/** Who may see a visit. */
export type UpdateCheckinPrivacyInput = {
  /** The check-in */
  id: Scalars['Int']['input'];
  isPrivate: Scalars['Boolean']['input'];
};

/** The friends who came along on a visit. */
export type UpdateCheckinTaggedUsersInput = {
  /** The check-in */
  id: Scalars['Int']['input'];
  /** Replaces the whole list */
  userIds: Array<Scalars['Int']['input']>;
};

/** The new data of a template. */
export type UpdateClassDetailInput = {
  activityId: Scalars['Int']['input'];
  description: Scalars['String']['input'];
  equipmentNeeded?: InputMaybe<Scalars['String']['input']>;
  id: Scalars['Int']['input'];
  name: Scalars['String']['input'];
  /** A JPEG image in Base64, without a prefix; left out to keep the present one */
  photo?: InputMaybe<Scalars['String']['input']>;
  skillLevel?: InputMaybe<ClassSkillLevel>;
};

/** The new data of a scheduled class. */
export type UpdateClassInput = {
  /** Places, when they are limited */
  capacity?: InputMaybe<Scalars['Int']['input']>;
  description: Scalars['String']['input'];
  directions?: InputMaybe<Scalars['String']['input']>;
  /** Minutes */
  duration?: InputMaybe<Scalars['Int']['input']>;
  equipmentNeeded: Scalars['String']['input'];
  googlePlaceId?: InputMaybe<Scalars['String']['input']>;
  hasLimitedCapacity: Scalars['Boolean']['input'];
  id: Scalars['Int']['input'];
  name: Scalars['String']['input'];
  /** Message to the members who booked */
  note?: InputMaybe<Scalars['String']['input']>;
  skillLevel: ClassSkillLevel;
  /** Unix seconds; a changed start must lie in the future */
  startTime: Scalars['Int']['input'];
};

/** The activities that the signed-in instructor teaches. */
export type UpdateInstructorActivitiesInput = {
  /** Replaces the whole list */
  activityIds: Array<Scalars['Int']['input']>;
};

/** The signed-in instructor's description. */
export type UpdateInstructorBioInput = {
  instructorBio?: InputMaybe<Scalars['String']['input']>;
};

/** The signed-in instructor's rules for bookings. */
export type UpdateInstructorClassSettingsInput = {
  /** 1 to 240 */
  noRefundWindowHours: Scalars['Int']['input'];
};

/** Who may message the signed-in instructor. One rule that holds is enough. */
export type UpdateInstructorDirectMessageSettingsInput = {
  /** Those to whom the instructor has written */
  includeConversations: Scalars['Boolean']['input'];
  includeEveryone: Scalars['Boolean']['input'];
  includeFollowers: Scalars['Boolean']['input'];
  includeInPersonAttendees: Scalars['Boolean']['input'];
  includeLiveStreamAttendees: Scalars['Boolean']['input'];
  /** Those who pay for the instructor's subscription */
  includeSubscribers: Scalars['Boolean']['input'];
};

/** The signed-in instructor's Instagram name. */
export type UpdateInstructorInstagramInput = {
  instagramUsername?: InputMaybe<Scalars['String']['input']>;
};

/** The new price of the signed-in instructor's subscription. */
export type UpdateInstructorProductPriceInput = {
  /** Dollars a month, though `InstructorProduct.price` is in cents */
  price: Scalars['Float']['input'];
  productId: Scalars['Int']['input'];
};

/** The signed-in user's home location: a `City` as it was found. */
export type UpdateUserLocationInput = {
  city?: InputMaybe<Scalars['String']['input']>;
  lat?: InputMaybe<Scalars['Float']['input']>;
  long?: InputMaybe<Scalars['Float']['input']>;
  state?: InputMaybe<Scalars['String']['input']>;
};

/** The signed-in user's name, as typed. */
export type UpdateUserNameInput = {
  /** Required, at most 30 characters; otherwise refused with an error */
  firstname?: InputMaybe<Scalars['String']['input']>;
  /** Required, at most 30 characters; otherwise refused with an error */
  lastname?: InputMaybe<Scalars['String']['input']>;
};

/** The photo of a visit. */
export type UploadCheckinPhotoInput = {
  /** The check-in */
  id: Scalars['Int']['input'];
  /** A JPEG image in Base64, without a prefix; null removes the photo */
  photo?: InputMaybe<Scalars['String']['input']>;
};

/** The signed-in user's photo. */
export type UploadUserPhotoInput = {
  /** An image in Base64, without a prefix */
  photo: Scalars['String']['input'];
};

/** The account of a member or an instructor. */
export type User = {
  __typename?: 'User';
  /** The signed-in user may message this user now */
  canDirectMessage?: Maybe<Scalars['Boolean']['output']>;
  /** The members of the legacy group plan that the user manages */
  dependents?: Maybe<Array<User>>;
  /** Which of the two blocked the other's messages; null when neither did */
  directMessageBlockedBy?: Maybe<User>;
  /** Which of the two reported the other; null when neither did */
  directMessageReportedBy?: Maybe<User>;
  email?: Maybe<Scalars['String']['output']>;
  favoriteGyms?: Maybe<Array<Gym2>>;
  /** Facebook's id of the linked account */
  fbid?: Maybe<Scalars['String']['output']>;
  firstname?: Maybe<Scalars['String']['output']>;
  /** The friend request between this user and the signed-in user */
  friendRequest?: Maybe<FriendRequestRecord>;
  friends?: Maybe<Array<User>>;
  hasBillingAccount?: Maybe<Scalars['Boolean']['output']>;
  /** Whether the user pays for that instructor's subscription */
  hasInstructorSubscription?: Maybe<Scalars['Boolean']['output']>;
  /** The user has had a free trial of a plan */
  hasTrialedPreviously?: Maybe<Scalars['Boolean']['output']>;
  id: Scalars['Int']['output'];
  /** Null for a user who never applied as an instructor */
  instructor?: Maybe<Instructor>;
  /** The user's paid subscriptions to instructors */
  instructorSubscriptions?: Maybe<Array<InstructorSubscription>>;
  /** Made by a guest's purchase and not yet registered */
  isAnonymous?: Maybe<Scalars['Boolean']['output']>;
  /** Staff */
  isEmployee?: Maybe<Scalars['Boolean']['output']>;
  /** A friend of the signed-in user */
  isFriend?: Maybe<Scalars['Boolean']['output']>;
  /** Only friends see the user's full profile and check-ins */
  isPrivate?: Maybe<Scalars['Boolean']['output']>;
  lastname?: Maybe<Scalars['String']['output']>;
  /** Seats of the legacy group plan that the user manages */
  legacyPlanSize?: Maybe<Scalars['Int']['output']>;
  location?: Maybe<UserLocation>;
  /** Present on the manager of a legacy group plan; null on the plan's other members */
  parent?: Maybe<User>;
  paymentMethods?: Maybe<Array<PaymentMethod>>;
  paymentStatus?: Maybe<PaymentStatus>;
  phoneNumber?: Maybe<Scalars['String']['output']>;
  /** Image address, beginning with https */
  photo?: Maybe<Scalars['String']['output']>;
  /** The user's favourite activities */
  quickPicks?: Maybe<Array<Activity>>;
  receivedBuddyPasses?: Maybe<Array<BuddyPass>>;
  /** Unix seconds */
  registeredTime?: Maybe<Scalars['Int']['output']>;
  /** Passes that the user can still send this month */
  remainingBuddyPassCount?: Maybe<Scalars['Int']['output']>;
  /** When the user began to follow that instructor, in Unix seconds; null when not following. Says nothing of paying */
  subscribedTime?: Maybe<Scalars['Int']['output']>;
  /** The user's own plan; null without one */
  subscription?: Maybe<MemberSubscription>;
  totalCheckins?: Maybe<Scalars['Int']['output']>;
};


/** The account of a member or an instructor. */
export type UserHasInstructorSubscriptionArgs = {
  instructorId: Scalars['Int']['input'];
};


/** The account of a member or an instructor. */
export type UserSubscribedTimeArgs = {
  instructorId: Scalars['Int']['input'];
};

/** Which phone number to look up. */
export type UserByPhoneNumberInput = {
  /** In E.164 form; null for a person without one */
  phoneNumber?: InputMaybe<Scalars['String']['input']>;
};

/** Which user to read. */
export type UserInput = {
  /** May be null, as when nobody is signed in; the answer is then null */
  id?: InputMaybe<Scalars['Int']['input']>;
  /** With `long`: the position from which the distance of venues is measured */
  lat?: InputMaybe<Scalars['Float']['input']>;
  long?: InputMaybe<Scalars['Float']['input']>;
};

/** The home town of a user. */
export type UserLocation = {
  __typename?: 'UserLocation';
  city?: Maybe<Scalars['String']['output']>;
  id: Scalars['Int']['output'];
  state?: Maybe<Scalars['String']['output']>;
};

/** One page of users. */
export type UsersFeed = {
  __typename?: 'UsersFeed';
  total?: Maybe<Scalars['Int']['output']>;
  users?: Maybe<Array<User>>;
};

/** Filters, order and page of a list of users. */
export type UsersFeedInput = {
  /** A secret: the signed-in user's access token at Facebook */
  facebookAccessToken?: InputMaybe<Scalars['String']['input']>;
  first?: InputMaybe<Scalars['Int']['input']>;
  offset?: InputMaybe<Scalars['Int']['input']>;
  /** Sort keys in order of priority; a single record is accepted too */
  orderBy?: InputMaybe<Array<UsersFeedOrderByInput>>;
  /** Null asks for suggestions */
  search?: InputMaybe<Scalars['String']['input']>;
  showFacebookFriendsOnly?: InputMaybe<Scalars['Boolean']['input']>;
  showFriendsOnly?: InputMaybe<Scalars['Boolean']['input']>;
  /** Only the followers of this instructor */
  subscribedToInstructorId?: InputMaybe<Scalars['Int']['input']>;
};

/** What a list of users can be sorted by. */
export type UsersFeedOrderByField =
  | 'COMMON_FRIENDS'
  | 'FIRST_NAME'
  | 'FRIENDS'
  | 'LAST_NAME'
  | 'PROXIMITY'
  /** When the user began to follow the instructor */
  | 'SUBSCRIBED_TIME';

/** One sort key of a list of users. */
export type UsersFeedOrderByInput = {
  /** Without it SUBSCRIBED_TIME puts the newest first */
  direction?: InputMaybe<OrderByDirection>;
  field: UsersFeedOrderByField;
};

/** Days of the week. */
export type Weekday =
  | 'FRIDAY'
  | 'MONDAY'
  | 'SATURDAY'
  | 'SUNDAY'
  | 'THURSDAY'
  | 'TUESDAY'
  | 'WEDNESDAY';



export type ResolverTypeWrapper<T> = Promise<T> | T;


export type ResolverWithResolve<TResult, TParent, TContext, TArgs> = {
  resolve: ResolverFn<TResult, TParent, TContext, TArgs>;
};
export type Resolver<TResult, TParent = Record<PropertyKey, never>, TContext = Record<PropertyKey, never>, TArgs = Record<PropertyKey, never>> = ResolverFn<TResult, TParent, TContext, TArgs> | ResolverWithResolve<TResult, TParent, TContext, TArgs>;

export type ResolverFn<TResult, TParent, TContext, TArgs> = (
  parent: TParent,
  args: TArgs,
  context: TContext,
  info: GraphQLResolveInfo
) => Promise<TResult> | TResult;

export type SubscriptionSubscribeFn<TResult, TParent, TContext, TArgs> = (
  parent: TParent,
  args: TArgs,
  context: TContext,
  info: GraphQLResolveInfo
) => AsyncIterable<TResult> | Promise<AsyncIterable<TResult>>;

export type SubscriptionResolveFn<TResult, TParent, TContext, TArgs> = (
  parent: TParent,
  args: TArgs,
  context: TContext,
  info: GraphQLResolveInfo
) => TResult | Promise<TResult>;

export interface SubscriptionSubscriberObject<TResult, TKey extends string, TParent, TContext, TArgs> {
  subscribe: SubscriptionSubscribeFn<{ [key in TKey]: TResult }, TParent, TContext, TArgs>;
  resolve?: SubscriptionResolveFn<TResult, { [key in TKey]: TResult }, TContext, TArgs>;
}

export interface SubscriptionResolverObject<TResult, TParent, TContext, TArgs> {
  subscribe: SubscriptionSubscribeFn<any, TParent, TContext, TArgs>;
  resolve: SubscriptionResolveFn<TResult, any, TContext, TArgs>;
}

export type SubscriptionObject<TResult, TKey extends string, TParent, TContext, TArgs> =
  | SubscriptionSubscriberObject<TResult, TKey, TParent, TContext, TArgs>
  | SubscriptionResolverObject<TResult, TParent, TContext, TArgs>;

export type SubscriptionResolver<TResult, TKey extends string, TParent = Record<PropertyKey, never>, TContext = Record<PropertyKey, never>, TArgs = Record<PropertyKey, never>> =
  | ((...args: any[]) => SubscriptionObject<TResult, TKey, TParent, TContext, TArgs>)
  | SubscriptionObject<TResult, TKey, TParent, TContext, TArgs>;

export type TypeResolveFn<TTypes, TParent = Record<PropertyKey, never>, TContext = Record<PropertyKey, never>> = (
  parent: TParent,
  context: TContext,
  info: GraphQLResolveInfo
) => Maybe<TTypes> | Promise<Maybe<TTypes>>;

export type IsTypeOfResolverFn<T = Record<PropertyKey, never>, TContext = Record<PropertyKey, never>> = (obj: T, context: TContext, info: GraphQLResolveInfo) => boolean | Promise<boolean>;

export type NextResolverFn<T> = () => Promise<T>;

export type DirectiveResolverFn<TResult = Record<PropertyKey, never>, TParent = Record<PropertyKey, never>, TContext = Record<PropertyKey, never>, TArgs = Record<PropertyKey, never>> = (
  next: NextResolverFn<TResult>,
  parent: TParent,
  args: TArgs,
  context: TContext,
  info: GraphQLResolveInfo
) => TResult | Promise<TResult>;





/** Mapping between all available schema types and the resolvers types */
export type ResolversTypes = {
  AcceptFriendRequestInput: AcceptFriendRequestInput;
  AccessFlag: ResolverTypeWrapper<AccessFlagRow>;
  AccessFlagsInput: AccessFlagsInput;
  Activity: ResolverTypeWrapper<ActivityRow>;
  ActivityCheckinsTotalInput: ActivityCheckinsTotalInput;
  ActivityInput: ActivityInput;
  AddClassToScheduleInput: AddClassToScheduleInput;
  AddCommentToFeedItemInput: AddCommentToFeedItemInput;
  AddGroupDependentInput: AddGroupDependentInput;
  AddInstructorToFavoritesInput: AddInstructorToFavoritesInput;
  AddPaymentMethodInput: AddPaymentMethodInput;
  Amenity: ResolverTypeWrapper<AmenityRow>;
  AuthPayload: ResolverTypeWrapper<Omit<AuthPayload, 'user'> & { user?: Maybe<ResolversTypes['User']> }>;
  BlockDirectMessageInput: BlockDirectMessageInput;
  Boolean: ResolverTypeWrapper<Scalars['Boolean']['output']>;
  BuddyPass: ResolverTypeWrapper<BuddyPassRow>;
  BusinessHours: ResolverTypeWrapper<BusinessHours>;
  CancelClassInput: CancelClassInput;
  CancelClassRepeatRuleInput: CancelClassRepeatRuleInput;
  CancelFriendRequestInput: CancelFriendRequestInput;
  CancelInstructorSubscriptionInput: CancelInstructorSubscriptionInput;
  CancelSubscriptionInput: CancelSubscriptionInput;
  CheckVerificationCodeInput: CheckVerificationCodeInput;
  Checkin: ResolverTypeWrapper<CheckinRow>;
  CheckinInput: CheckinInput;
  CheckinPrivacy: CheckinPrivacy;
  CheckinsFeed: ResolverTypeWrapper<Omit<CheckinsFeed, 'checkins'> & { checkins?: Maybe<Array<ResolversTypes['Checkin']>> }>;
  CheckinsFeedInput: CheckinsFeedInput;
  City: ResolverTypeWrapper<CityRow>;
  Class: ResolverTypeWrapper<ClassRow>;
  ClassBooking: ResolverTypeWrapper<BookingRow>;
  ClassComment: ResolverTypeWrapper<ClassCommentRow>;
  ClassCommentInput: ClassCommentInput;
  ClassDetail: ResolverTypeWrapper<ClassDetailRow>;
  ClassDetailInput: ClassDetailInput;
  ClassFormat: ClassFormat;
  ClassImage: ResolverTypeWrapper<ClassImage>;
  ClassInput: ClassInput;
  ClassMessageGroup: ClassMessageGroup;
  ClassNoShowsFeed: ResolverTypeWrapper<ClassNoShowsFeed>;
  ClassNoShowsFeedInput: ClassNoShowsFeedInput;
  ClassOwner: ClassOwner;
  ClassReview: ResolverTypeWrapper<ClassReviewRow>;
  ClassReviewsFeed: ResolverTypeWrapper<Omit<ClassReviewsFeed, 'classReviews'> & { classReviews?: Maybe<Array<ResolversTypes['ClassReview']>> }>;
  ClassReviewsFeedInput: ClassReviewsFeedInput;
  ClassSchedule: ResolverTypeWrapper<ClassScheduleRow>;
  ClassScheduledAttendeesFeed: ResolverTypeWrapper<Omit<ClassScheduledAttendeesFeed, 'scheduledAttendees'> & { scheduledAttendees?: Maybe<Array<ResolversTypes['ScheduledAttendee']>> }>;
  ClassScheduledAttendeesFeedInput: ClassScheduledAttendeesFeedInput;
  ClassSkillLevel: ClassSkillLevel;
  ClassStatus: ClassStatus;
  ClassType: ClassType;
  ClassUpdateNote: ResolverTypeWrapper<ClassUpdateNoteRow>;
  ClassVideo: ResolverTypeWrapper<ClassVideoRow>;
  ClassView: ResolverTypeWrapper<ClassViewRow>;
  ClassViewer: ResolverTypeWrapper<Omit<ClassViewer, 'user' | 'views'> & { user?: Maybe<ResolversTypes['User']>, views?: Maybe<Array<ResolversTypes['ClassView']>> }>;
  ClassViewersFeed: ResolverTypeWrapper<Omit<ClassViewersFeed, 'viewers'> & { viewers?: Maybe<Array<ResolversTypes['ClassViewer']>> }>;
  ClassViewersFeedInput: ClassViewersFeedInput;
  ClassesFeed: ResolverTypeWrapper<Omit<ClassesFeed, 'classes'> & { classes?: Maybe<Array<ResolversTypes['Class']>> }>;
  ClassesFeedInput: ClassesFeedInput;
  ClassesFeedOrderByField: ClassesFeedOrderByField;
  ClassesFeedOrderByInput: ClassesFeedOrderByInput;
  CreateClassDetailInput: CreateClassDetailInput;
  CreateClassInput: CreateClassInput;
  CreateClassScheduleInput: CreateClassScheduleInput;
  CreateInstructorProductInput: CreateInstructorProductInput;
  CreateLiveStreamInput: CreateLiveStreamInput;
  CreatePayoutAccountLinkInput: CreatePayoutAccountLinkInput;
  DeclineFriendRequestInput: DeclineFriendRequestInput;
  DeleteClassDetailInput: DeleteClassDetailInput;
  DeleteClassInput: DeleteClassInput;
  DirectMessageConversation: ResolverTypeWrapper<ConversationRow>;
  DirectMessageConversationsFeed: ResolverTypeWrapper<Omit<DirectMessageConversationsFeed, 'conversations'> & { conversations?: Maybe<Array<ResolversTypes['DirectMessageConversation']>> }>;
  DirectMessageConversationsFeedInput: DirectMessageConversationsFeedInput;
  DirectMessageRecord: ResolverTypeWrapper<DirectMessageRow>;
  DirectMessageSentInput: DirectMessageSentInput;
  DirectMessagesFeed: ResolverTypeWrapper<Omit<DirectMessagesFeed, 'directMessages'> & { directMessages?: Maybe<Array<ResolversTypes['DirectMessageRecord']>> }>;
  DirectMessagesFeedInput: DirectMessagesFeedInput;
  DropInPrice: ResolverTypeWrapper<DropInPrice>;
  DropInProduct: ResolverTypeWrapper<DropInProduct>;
  EndLiveStreamInput: EndLiveStreamInput;
  FeedFeed: ResolverTypeWrapper<Omit<FeedFeed, 'feed'> & { feed?: Maybe<Array<ResolversTypes['FeedItem']>> }>;
  FeedFeedInput: FeedFeedInput;
  FeedItem: ResolverTypeWrapper<FeedItemRow>;
  FeedItemComment: ResolverTypeWrapper<FeedItemCommentRow>;
  FeedItemInput: FeedItemInput;
  FeedItemReportedStatus: FeedItemReportedStatus;
  Float: ResolverTypeWrapper<Scalars['Float']['output']>;
  FriendAttendance: ResolverTypeWrapper<BookingRow>;
  FriendRequestRecord: ResolverTypeWrapper<FriendRequestRow>;
  FriendRequestStatus: FriendRequestStatus;
  GooglePlace: ResolverTypeWrapper<GooglePlaceRow>;
  GooglePlaceInput: GooglePlaceInput;
  GooglePlacesInput: GooglePlacesInput;
  Group: ResolverTypeWrapper<GroupRow>;
  Gym: ResolverTypeWrapper<GymRow>;
  Gym2: ResolverTypeWrapper<GymRow>;
  GymActivityOrderByField: GymActivityOrderByField;
  GymReview: ResolverTypeWrapper<GymReviewRow>;
  GymReviewsFeed: ResolverTypeWrapper<Omit<GymReviewsFeed, 'reviews'> & { reviews?: Maybe<Array<ResolversTypes['GymReview']>> }>;
  GymReviewsFeedInput: GymReviewsFeedInput;
  GymVisitorsFeed: ResolverTypeWrapper<Omit<GymVisitorsFeed, 'visitors'> & { visitors?: Maybe<Array<ResolversTypes['User']>> }>;
  GymVisitorsFeedInput: GymVisitorsFeedInput;
  GymVisitorsInput: GymVisitorsInput;
  GymsFeed: ResolverTypeWrapper<Omit<GymsFeed, 'gyms'> & { gyms?: Maybe<Array<ResolversTypes['Gym2']>> }>;
  GymsFeedInput: GymsFeedInput;
  GymsFeedOrderByInput: GymsFeedOrderByInput;
  GymsOrderByField: GymsOrderByField;
  HighFive: ResolverTypeWrapper<HighFiveRow>;
  HighFiveFeedItemInput: HighFiveFeedItemInput;
  HoursRange: ResolverTypeWrapper<HoursRange>;
  Instructor: ResolverTypeWrapper<InstructorRow>;
  InstructorByUrlSlugInput: InstructorByUrlSlugInput;
  InstructorClassSettings: ResolverTypeWrapper<InstructorClassSettings>;
  InstructorDirectMessageSettings: ResolverTypeWrapper<InstructorDirectMessageSettings>;
  InstructorFavorite: ResolverTypeWrapper<FollowRow>;
  InstructorInput: InstructorInput;
  InstructorProduct: ResolverTypeWrapper<InstructorProductRow>;
  InstructorSubscription: ResolverTypeWrapper<InstructorSubscriptionRow>;
  InstructorSubscriptionsFeed: ResolverTypeWrapper<Omit<InstructorSubscriptionsFeed, 'instructorSubscriptions'> & { instructorSubscriptions?: Maybe<Array<ResolversTypes['InstructorSubscription']>> }>;
  InstructorSubscriptionsFeedInput: InstructorSubscriptionsFeedInput;
  InstructorSuggestion: ResolverTypeWrapper<InstructorSuggestionRow>;
  InstructorsFeed: ResolverTypeWrapper<Omit<InstructorsFeed, 'instructors'> & { instructors?: Maybe<Array<ResolversTypes['Instructor']>> }>;
  InstructorsFeedInput: InstructorsFeedInput;
  InstructorsFeedOrderByField: InstructorsFeedOrderByField;
  InstructorsFeedOrderByInput: InstructorsFeedOrderByInput;
  Int: ResolverTypeWrapper<Scalars['Int']['output']>;
  LeaveClassReviewInput: LeaveClassReviewInput;
  LeaveCommentOnVideoInput: LeaveCommentOnVideoInput;
  LeaveTipInput: LeaveTipInput;
  LinkFacebookAccountInput: LinkFacebookAccountInput;
  LiveStreamStatusUpdatedInput: LiveStreamStatusUpdatedInput;
  LiveStreamViewStatus: LiveStreamViewStatus;
  LoginInput: LoginInput;
  MarkClassVideosAsPrivateInput: MarkClassVideosAsPrivateInput;
  MarkClassVideosAsPublicInput: MarkClassVideosAsPublicInput;
  MarkDirectMessagesAsSeenInput: MarkDirectMessagesAsSeenInput;
  MarkNotificationsAsSeenInput: MarkNotificationsAsSeenInput;
  MemberSubscription: ResolverTypeWrapper<MemberSubscriptionRow>;
  MindbodyActivationLinkResponse: MindbodyActivationLinkResponse;
  MindbodyStatus: MindbodyStatus;
  Mood: ResolverTypeWrapper<MoodRow>;
  MoodCheckinsTotalInput: MoodCheckinsTotalInput;
  MoodsInput: MoodsInput;
  Mutation: ResolverTypeWrapper<Record<PropertyKey, never>>;
  MuxLiveStreamStatus: MuxLiveStreamStatus;
  Notification: ResolverTypeWrapper<NotificationRow>;
  NotificationsFeed: ResolverTypeWrapper<Omit<NotificationsFeed, 'notifications'> & { notifications?: Maybe<Array<ResolversTypes['Notification']>> }>;
  NotificationsFeedInput: NotificationsFeedInput;
  OrderByDirection: OrderByDirection;
  PaymentMethod: ResolverTypeWrapper<PaymentMethodRow>;
  PaymentStatus: PaymentStatus;
  PayoutAccountBankStatus: PayoutAccountBankStatus;
  PayoutAccountCardBrand: PayoutAccountCardBrand;
  PayoutAccountCardFunding: PayoutAccountCardFunding;
  PayoutAccountCountryCode: PayoutAccountCountryCode;
  PayoutAccountLink: ResolverTypeWrapper<PayoutAccountLink>;
  PayoutAccountType: PayoutAccountType;
  ProxyLoginInput: ProxyLoginInput;
  PublishCheckinInput: PublishCheckinInput;
  PurchaseClassAsGuestInput: PurchaseClassAsGuestInput;
  PurchaseClassAsGuestPayload: ResolverTypeWrapper<Omit<PurchaseClassAsGuestPayload, 'class' | 'user'> & { class?: Maybe<ResolversTypes['Class']>, user?: Maybe<ResolversTypes['User']> }>;
  PurchaseClassInput: PurchaseClassInput;
  Query: ResolverTypeWrapper<Record<PropertyKey, never>>;
  QueryCitiesWithoutGymsInput: QueryCitiesWithoutGymsInput;
  RegisterAnonymousUserInput: RegisterAnonymousUserInput;
  RegisterUserInput: RegisterUserInput;
  RemoveClassFromScheduleInput: RemoveClassFromScheduleInput;
  RemoveCommentFromFeedItemInput: RemoveCommentFromFeedItemInput;
  RemoveGroupDependentInput: RemoveGroupDependentInput;
  RemoveHighFiveFromFeedItemInput: RemoveHighFiveFromFeedItemInput;
  RemoveInstructorFromFavoritesInput: RemoveInstructorFromFavoritesInput;
  RenewInstructorSubscriptionInput: RenewInstructorSubscriptionInput;
  RepeatRule: ResolverTypeWrapper<RepeatRuleRow>;
  RepeatRuleInput: RepeatRuleInput;
  ReportDirectMessageInput: ReportDirectMessageInput;
  ReportFeedItemInput: ReportFeedItemInput;
  ReviewGymInput: ReviewGymInput;
  ReviewInstructorInput: ReviewInstructorInput;
  ReviewReminder: ResolverTypeWrapper<BookingRow>;
  ScheduledAttendee: ResolverTypeWrapper<Omit<ScheduledAttendee, 'user'> & { user?: Maybe<ResolversTypes['User']> }>;
  SendBuddyPassInput: SendBuddyPassInput;
  SendDirectMessageInput: SendDirectMessageInput;
  SendDirectMessageToClassInput: SendDirectMessageToClassInput;
  SendDirectMessageToClassPayload: ResolverTypeWrapper<Omit<SendDirectMessageToClassPayload, 'directMessages'> & { directMessages?: Maybe<Array<ResolversTypes['DirectMessageRecord']>> }>;
  SendFriendRequestsInput: SendFriendRequestsInput;
  SendVerificationCodeInput: SendVerificationCodeInput;
  SetVideoViewStatusInput: SetVideoViewStatusInput;
  SetVideoViewStatusPayload: ResolverTypeWrapper<Omit<SetVideoViewStatusPayload, 'class'> & { class?: Maybe<ResolversTypes['Class']> }>;
  Share: ResolverTypeWrapper<ShareRow>;
  StarClassInput: StarClassInput;
  String: ResolverTypeWrapper<Scalars['String']['output']>;
  StripeDatabaseObjectType: StripeDatabaseObjectType;
  StripePlan: StripePlan;
  StripePriceType: StripePriceType;
  StripeSubscriptionStatus: StripeSubscriptionStatus;
  SubscribeInput: SubscribeInput;
  SubscribeToInstructorInput: SubscribeToInstructorInput;
  Subscription: ResolverTypeWrapper<Record<PropertyKey, never>>;
  SuggestInstructorInput: SuggestInstructorInput;
  ThumbnailType: ThumbnailType;
  TimeRangeInput: TimeRangeInput;
  Tip: ResolverTypeWrapper<TipRow>;
  TipsFeed: ResolverTypeWrapper<Omit<TipsFeed, 'tips'> & { tips?: Maybe<Array<ResolversTypes['Tip']>> }>;
  TipsFeedInput: TipsFeedInput;
  UnblockDirectMessageInput: UnblockDirectMessageInput;
  UnfriendInput: UnfriendInput;
  UnstarClassInput: UnstarClassInput;
  UpdateCheckinActivitiesInput: UpdateCheckinActivitiesInput;
  UpdateCheckinCommentInput: UpdateCheckinCommentInput;
  UpdateCheckinMoodInput: UpdateCheckinMoodInput;
  UpdateCheckinPrivacyInput: UpdateCheckinPrivacyInput;
  UpdateCheckinTaggedUsersInput: UpdateCheckinTaggedUsersInput;
  UpdateClassDetailInput: UpdateClassDetailInput;
  UpdateClassInput: UpdateClassInput;
  UpdateInstructorActivitiesInput: UpdateInstructorActivitiesInput;
  UpdateInstructorBioInput: UpdateInstructorBioInput;
  UpdateInstructorClassSettingsInput: UpdateInstructorClassSettingsInput;
  UpdateInstructorDirectMessageSettingsInput: UpdateInstructorDirectMessageSettingsInput;
  UpdateInstructorInstagramInput: UpdateInstructorInstagramInput;
  UpdateInstructorProductPriceInput: UpdateInstructorProductPriceInput;
  UpdateUserLocationInput: UpdateUserLocationInput;
  UpdateUserNameInput: UpdateUserNameInput;
  UploadCheckinPhotoInput: UploadCheckinPhotoInput;
  UploadUserPhotoInput: UploadUserPhotoInput;
  User: ResolverTypeWrapper<UserRow>;
  UserByPhoneNumberInput: UserByPhoneNumberInput;
  UserInput: UserInput;
  UserLocation: ResolverTypeWrapper<UserLocation>;
  UsersFeed: ResolverTypeWrapper<Omit<UsersFeed, 'users'> & { users?: Maybe<Array<ResolversTypes['User']>> }>;
  UsersFeedInput: UsersFeedInput;
  UsersFeedOrderByField: UsersFeedOrderByField;
  UsersFeedOrderByInput: UsersFeedOrderByInput;
  Weekday: Weekday;
};

/** Mapping between all available schema types and the resolvers parents */
export type ResolversParentTypes = {
  AcceptFriendRequestInput: AcceptFriendRequestInput;
  AccessFlag: AccessFlagRow;
  AccessFlagsInput: AccessFlagsInput;
  Activity: ActivityRow;
  ActivityCheckinsTotalInput: ActivityCheckinsTotalInput;
  ActivityInput: ActivityInput;
  AddClassToScheduleInput: AddClassToScheduleInput;
  AddCommentToFeedItemInput: AddCommentToFeedItemInput;
  AddGroupDependentInput: AddGroupDependentInput;
  AddInstructorToFavoritesInput: AddInstructorToFavoritesInput;
  AddPaymentMethodInput: AddPaymentMethodInput;
  Amenity: AmenityRow;
  AuthPayload: Omit<AuthPayload, 'user'> & { user?: Maybe<ResolversParentTypes['User']> };
  BlockDirectMessageInput: BlockDirectMessageInput;
  Boolean: Scalars['Boolean']['output'];
  BuddyPass: BuddyPassRow;
  BusinessHours: BusinessHours;
  CancelClassInput: CancelClassInput;
  CancelClassRepeatRuleInput: CancelClassRepeatRuleInput;
  CancelFriendRequestInput: CancelFriendRequestInput;
  CancelInstructorSubscriptionInput: CancelInstructorSubscriptionInput;
  CancelSubscriptionInput: CancelSubscriptionInput;
  CheckVerificationCodeInput: CheckVerificationCodeInput;
  Checkin: CheckinRow;
  CheckinInput: CheckinInput;
  CheckinsFeed: Omit<CheckinsFeed, 'checkins'> & { checkins?: Maybe<Array<ResolversParentTypes['Checkin']>> };
  CheckinsFeedInput: CheckinsFeedInput;
  City: CityRow;
  Class: ClassRow;
  ClassBooking: BookingRow;
  ClassComment: ClassCommentRow;
  ClassCommentInput: ClassCommentInput;
  ClassDetail: ClassDetailRow;
  ClassDetailInput: ClassDetailInput;
  ClassImage: ClassImage;
  ClassInput: ClassInput;
  ClassNoShowsFeed: ClassNoShowsFeed;
  ClassNoShowsFeedInput: ClassNoShowsFeedInput;
  ClassReview: ClassReviewRow;
  ClassReviewsFeed: Omit<ClassReviewsFeed, 'classReviews'> & { classReviews?: Maybe<Array<ResolversParentTypes['ClassReview']>> };
  ClassReviewsFeedInput: ClassReviewsFeedInput;
  ClassSchedule: ClassScheduleRow;
  ClassScheduledAttendeesFeed: Omit<ClassScheduledAttendeesFeed, 'scheduledAttendees'> & { scheduledAttendees?: Maybe<Array<ResolversParentTypes['ScheduledAttendee']>> };
  ClassScheduledAttendeesFeedInput: ClassScheduledAttendeesFeedInput;
  ClassUpdateNote: ClassUpdateNoteRow;
  ClassVideo: ClassVideoRow;
  ClassView: ClassViewRow;
  ClassViewer: Omit<ClassViewer, 'user' | 'views'> & { user?: Maybe<ResolversParentTypes['User']>, views?: Maybe<Array<ResolversParentTypes['ClassView']>> };
  ClassViewersFeed: Omit<ClassViewersFeed, 'viewers'> & { viewers?: Maybe<Array<ResolversParentTypes['ClassViewer']>> };
  ClassViewersFeedInput: ClassViewersFeedInput;
  ClassesFeed: Omit<ClassesFeed, 'classes'> & { classes?: Maybe<Array<ResolversParentTypes['Class']>> };
  ClassesFeedInput: ClassesFeedInput;
  ClassesFeedOrderByInput: ClassesFeedOrderByInput;
  CreateClassDetailInput: CreateClassDetailInput;
  CreateClassInput: CreateClassInput;
  CreateClassScheduleInput: CreateClassScheduleInput;
  CreateInstructorProductInput: CreateInstructorProductInput;
  CreateLiveStreamInput: CreateLiveStreamInput;
  CreatePayoutAccountLinkInput: CreatePayoutAccountLinkInput;
  DeclineFriendRequestInput: DeclineFriendRequestInput;
  DeleteClassDetailInput: DeleteClassDetailInput;
  DeleteClassInput: DeleteClassInput;
  DirectMessageConversation: ConversationRow;
  DirectMessageConversationsFeed: Omit<DirectMessageConversationsFeed, 'conversations'> & { conversations?: Maybe<Array<ResolversParentTypes['DirectMessageConversation']>> };
  DirectMessageConversationsFeedInput: DirectMessageConversationsFeedInput;
  DirectMessageRecord: DirectMessageRow;
  DirectMessageSentInput: DirectMessageSentInput;
  DirectMessagesFeed: Omit<DirectMessagesFeed, 'directMessages'> & { directMessages?: Maybe<Array<ResolversParentTypes['DirectMessageRecord']>> };
  DirectMessagesFeedInput: DirectMessagesFeedInput;
  DropInPrice: DropInPrice;
  DropInProduct: DropInProduct;
  EndLiveStreamInput: EndLiveStreamInput;
  FeedFeed: Omit<FeedFeed, 'feed'> & { feed?: Maybe<Array<ResolversParentTypes['FeedItem']>> };
  FeedFeedInput: FeedFeedInput;
  FeedItem: FeedItemRow;
  FeedItemComment: FeedItemCommentRow;
  FeedItemInput: FeedItemInput;
  Float: Scalars['Float']['output'];
  FriendAttendance: BookingRow;
  FriendRequestRecord: FriendRequestRow;
  GooglePlace: GooglePlaceRow;
  GooglePlaceInput: GooglePlaceInput;
  GooglePlacesInput: GooglePlacesInput;
  Group: GroupRow;
  Gym: GymRow;
  Gym2: GymRow;
  GymReview: GymReviewRow;
  GymReviewsFeed: Omit<GymReviewsFeed, 'reviews'> & { reviews?: Maybe<Array<ResolversParentTypes['GymReview']>> };
  GymReviewsFeedInput: GymReviewsFeedInput;
  GymVisitorsFeed: Omit<GymVisitorsFeed, 'visitors'> & { visitors?: Maybe<Array<ResolversParentTypes['User']>> };
  GymVisitorsFeedInput: GymVisitorsFeedInput;
  GymVisitorsInput: GymVisitorsInput;
  GymsFeed: Omit<GymsFeed, 'gyms'> & { gyms?: Maybe<Array<ResolversParentTypes['Gym2']>> };
  GymsFeedInput: GymsFeedInput;
  GymsFeedOrderByInput: GymsFeedOrderByInput;
  HighFive: HighFiveRow;
  HighFiveFeedItemInput: HighFiveFeedItemInput;
  HoursRange: HoursRange;
  Instructor: InstructorRow;
  InstructorByUrlSlugInput: InstructorByUrlSlugInput;
  InstructorClassSettings: InstructorClassSettings;
  InstructorDirectMessageSettings: InstructorDirectMessageSettings;
  InstructorFavorite: FollowRow;
  InstructorInput: InstructorInput;
  InstructorProduct: InstructorProductRow;
  InstructorSubscription: InstructorSubscriptionRow;
  InstructorSubscriptionsFeed: Omit<InstructorSubscriptionsFeed, 'instructorSubscriptions'> & { instructorSubscriptions?: Maybe<Array<ResolversParentTypes['InstructorSubscription']>> };
  InstructorSubscriptionsFeedInput: InstructorSubscriptionsFeedInput;
  InstructorSuggestion: InstructorSuggestionRow;
  InstructorsFeed: Omit<InstructorsFeed, 'instructors'> & { instructors?: Maybe<Array<ResolversParentTypes['Instructor']>> };
  InstructorsFeedInput: InstructorsFeedInput;
  InstructorsFeedOrderByInput: InstructorsFeedOrderByInput;
  Int: Scalars['Int']['output'];
  LeaveClassReviewInput: LeaveClassReviewInput;
  LeaveCommentOnVideoInput: LeaveCommentOnVideoInput;
  LeaveTipInput: LeaveTipInput;
  LinkFacebookAccountInput: LinkFacebookAccountInput;
  LiveStreamStatusUpdatedInput: LiveStreamStatusUpdatedInput;
  LoginInput: LoginInput;
  MarkClassVideosAsPrivateInput: MarkClassVideosAsPrivateInput;
  MarkClassVideosAsPublicInput: MarkClassVideosAsPublicInput;
  MarkDirectMessagesAsSeenInput: MarkDirectMessagesAsSeenInput;
  MarkNotificationsAsSeenInput: MarkNotificationsAsSeenInput;
  MemberSubscription: MemberSubscriptionRow;
  Mood: MoodRow;
  MoodCheckinsTotalInput: MoodCheckinsTotalInput;
  MoodsInput: MoodsInput;
  Mutation: Record<PropertyKey, never>;
  Notification: NotificationRow;
  NotificationsFeed: Omit<NotificationsFeed, 'notifications'> & { notifications?: Maybe<Array<ResolversParentTypes['Notification']>> };
  NotificationsFeedInput: NotificationsFeedInput;
  PaymentMethod: PaymentMethodRow;
  PayoutAccountLink: PayoutAccountLink;
  ProxyLoginInput: ProxyLoginInput;
  PublishCheckinInput: PublishCheckinInput;
  PurchaseClassAsGuestInput: PurchaseClassAsGuestInput;
  PurchaseClassAsGuestPayload: Omit<PurchaseClassAsGuestPayload, 'class' | 'user'> & { class?: Maybe<ResolversParentTypes['Class']>, user?: Maybe<ResolversParentTypes['User']> };
  PurchaseClassInput: PurchaseClassInput;
  Query: Record<PropertyKey, never>;
  QueryCitiesWithoutGymsInput: QueryCitiesWithoutGymsInput;
  RegisterAnonymousUserInput: RegisterAnonymousUserInput;
  RegisterUserInput: RegisterUserInput;
  RemoveClassFromScheduleInput: RemoveClassFromScheduleInput;
  RemoveCommentFromFeedItemInput: RemoveCommentFromFeedItemInput;
  RemoveGroupDependentInput: RemoveGroupDependentInput;
  RemoveHighFiveFromFeedItemInput: RemoveHighFiveFromFeedItemInput;
  RemoveInstructorFromFavoritesInput: RemoveInstructorFromFavoritesInput;
  RenewInstructorSubscriptionInput: RenewInstructorSubscriptionInput;
  RepeatRule: RepeatRuleRow;
  RepeatRuleInput: RepeatRuleInput;
  ReportDirectMessageInput: ReportDirectMessageInput;
  ReportFeedItemInput: ReportFeedItemInput;
  ReviewGymInput: ReviewGymInput;
  ReviewInstructorInput: ReviewInstructorInput;
  ReviewReminder: BookingRow;
  ScheduledAttendee: Omit<ScheduledAttendee, 'user'> & { user?: Maybe<ResolversParentTypes['User']> };
  SendBuddyPassInput: SendBuddyPassInput;
  SendDirectMessageInput: SendDirectMessageInput;
  SendDirectMessageToClassInput: SendDirectMessageToClassInput;
  SendDirectMessageToClassPayload: Omit<SendDirectMessageToClassPayload, 'directMessages'> & { directMessages?: Maybe<Array<ResolversParentTypes['DirectMessageRecord']>> };
  SendFriendRequestsInput: SendFriendRequestsInput;
  SendVerificationCodeInput: SendVerificationCodeInput;
  SetVideoViewStatusInput: SetVideoViewStatusInput;
  SetVideoViewStatusPayload: Omit<SetVideoViewStatusPayload, 'class'> & { class?: Maybe<ResolversParentTypes['Class']> };
  Share: ShareRow;
  StarClassInput: StarClassInput;
  String: Scalars['String']['output'];
  SubscribeInput: SubscribeInput;
  SubscribeToInstructorInput: SubscribeToInstructorInput;
  Subscription: Record<PropertyKey, never>;
  SuggestInstructorInput: SuggestInstructorInput;
  TimeRangeInput: TimeRangeInput;
  Tip: TipRow;
  TipsFeed: Omit<TipsFeed, 'tips'> & { tips?: Maybe<Array<ResolversParentTypes['Tip']>> };
  TipsFeedInput: TipsFeedInput;
  UnblockDirectMessageInput: UnblockDirectMessageInput;
  UnfriendInput: UnfriendInput;
  UnstarClassInput: UnstarClassInput;
  UpdateCheckinActivitiesInput: UpdateCheckinActivitiesInput;
  UpdateCheckinCommentInput: UpdateCheckinCommentInput;
  UpdateCheckinMoodInput: UpdateCheckinMoodInput;
  UpdateCheckinPrivacyInput: UpdateCheckinPrivacyInput;
  UpdateCheckinTaggedUsersInput: UpdateCheckinTaggedUsersInput;
  UpdateClassDetailInput: UpdateClassDetailInput;
  UpdateClassInput: UpdateClassInput;
  UpdateInstructorActivitiesInput: UpdateInstructorActivitiesInput;
  UpdateInstructorBioInput: UpdateInstructorBioInput;
  UpdateInstructorClassSettingsInput: UpdateInstructorClassSettingsInput;
  UpdateInstructorDirectMessageSettingsInput: UpdateInstructorDirectMessageSettingsInput;
  UpdateInstructorInstagramInput: UpdateInstructorInstagramInput;
  UpdateInstructorProductPriceInput: UpdateInstructorProductPriceInput;
  UpdateUserLocationInput: UpdateUserLocationInput;
  UpdateUserNameInput: UpdateUserNameInput;
  UploadCheckinPhotoInput: UploadCheckinPhotoInput;
  UploadUserPhotoInput: UploadUserPhotoInput;
  User: UserRow;
  UserByPhoneNumberInput: UserByPhoneNumberInput;
  UserInput: UserInput;
  UserLocation: UserLocation;
  UsersFeed: Omit<UsersFeed, 'users'> & { users?: Maybe<Array<ResolversParentTypes['User']>> };
  UsersFeedInput: UsersFeedInput;
  UsersFeedOrderByInput: UsersFeedOrderByInput;
};

export type AccessFlagResolvers<ContextType = Context, ParentType extends ResolversParentTypes['AccessFlag'] = ResolversParentTypes['AccessFlag']> = {
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  token?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type ActivityResolvers<ContextType = Context, ParentType extends ResolversParentTypes['Activity'] = ResolversParentTypes['Activity']> = {
  icon?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  iconName?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  isQuickPick?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  name?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  totalCheckins?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType, RequireFields<ActivityTotalCheckinsArgs, 'input'>>;
};

export type AmenityResolvers<ContextType = Context, ParentType extends ResolversParentTypes['Amenity'] = ResolversParentTypes['Amenity']> = {
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  name?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type AuthPayloadResolvers<ContextType = Context, ParentType extends ResolversParentTypes['AuthPayload'] = ResolversParentTypes['AuthPayload']> = {
  accessToken?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  user?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType>;
};

export type BuddyPassResolvers<ContextType = Context, ParentType extends ResolversParentTypes['BuddyPass'] = ResolversParentTypes['BuddyPass']> = {
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  redeemedTime?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
};

export type BusinessHoursResolvers<ContextType = Context, ParentType extends ResolversParentTypes['BusinessHours'] = ResolversParentTypes['BusinessHours']> = {
  fridayHours?: Resolver<Maybe<Array<ResolversTypes['HoursRange']>>, ParentType, ContextType>;
  isAlwaysOpen?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  mondayHours?: Resolver<Maybe<Array<ResolversTypes['HoursRange']>>, ParentType, ContextType>;
  saturdayHours?: Resolver<Maybe<Array<ResolversTypes['HoursRange']>>, ParentType, ContextType>;
  sundayHours?: Resolver<Maybe<Array<ResolversTypes['HoursRange']>>, ParentType, ContextType>;
  thursdayHours?: Resolver<Maybe<Array<ResolversTypes['HoursRange']>>, ParentType, ContextType>;
  tuesdayHours?: Resolver<Maybe<Array<ResolversTypes['HoursRange']>>, ParentType, ContextType>;
  wednesdayHours?: Resolver<Maybe<Array<ResolversTypes['HoursRange']>>, ParentType, ContextType>;
};

export type CheckinResolvers<ContextType = Context, ParentType extends ResolversParentTypes['Checkin'] = ResolversParentTypes['Checkin']> = {
  activities?: Resolver<Maybe<Array<ResolversTypes['Activity']>>, ParentType, ContextType>;
  class?: Resolver<Maybe<ResolversTypes['Class']>, ParentType, ContextType>;
  comment?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  enteredTime?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  gym?: Resolver<Maybe<ResolversTypes['Gym2']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  isPrivate?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  isPublished?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  mood?: Resolver<Maybe<ResolversTypes['Mood']>, ParentType, ContextType>;
  photos?: Resolver<Maybe<Array<ResolversTypes['String']>>, ParentType, ContextType>;
  privacy?: Resolver<Maybe<ResolversTypes['CheckinPrivacy']>, ParentType, ContextType>;
  taggedUsers?: Resolver<Maybe<Array<ResolversTypes['User']>>, ParentType, ContextType>;
  user?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType>;
};

export type CheckinsFeedResolvers<ContextType = Context, ParentType extends ResolversParentTypes['CheckinsFeed'] = ResolversParentTypes['CheckinsFeed']> = {
  checkins?: Resolver<Maybe<Array<ResolversTypes['Checkin']>>, ParentType, ContextType>;
};

export type CityResolvers<ContextType = Context, ParentType extends ResolversParentTypes['City'] = ResolversParentTypes['City']> = {
  city?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  lat?: Resolver<Maybe<ResolversTypes['Float']>, ParentType, ContextType>;
  long?: Resolver<Maybe<ResolversTypes['Float']>, ParentType, ContextType>;
  state?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type ClassResolvers<ContextType = Context, ParentType extends ResolversParentTypes['Class'] = ResolversParentTypes['Class']> = {
  activity?: Resolver<Maybe<ResolversTypes['Activity']>, ParentType, ContextType>;
  attendees?: Resolver<Maybe<Array<ResolversTypes['User']>>, ParentType, ContextType>;
  calendarEventId?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  cancellationNote?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  classDetail?: Resolver<Maybe<ResolversTypes['ClassDetail']>, ParentType, ContextType>;
  comments?: Resolver<Maybe<Array<ResolversTypes['ClassComment']>>, ParentType, ContextType>;
  description?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  directions?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  dropInProduct?: Resolver<Maybe<ResolversTypes['DropInProduct']>, ParentType, ContextType>;
  endTime?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  equipmentNeeded?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  format?: Resolver<Maybe<ResolversTypes['ClassFormat']>, ParentType, ContextType>;
  googlePlace?: Resolver<Maybe<ResolversTypes['GooglePlace']>, ParentType, ContextType>;
  gym?: Resolver<Maybe<ResolversTypes['Gym']>, ParentType, ContextType>;
  hasLimitedCapacity?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  hasReviewed?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  image?: Resolver<Maybe<ResolversTypes['ClassImage']>, ParentType, ContextType>;
  instructor?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  instructor2?: Resolver<Maybe<ResolversTypes['Instructor']>, ParentType, ContextType>;
  invitees?: Resolver<Maybe<Array<ResolversTypes['User']>>, ParentType, ContextType>;
  isActive?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  isAttending?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  isCancelled?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  isHostedByQuorvale?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  isLiveNow?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  isLiveStream?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  isStarred?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  isVideoPublic?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  isVideoUploaded?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  liveStreamCurrentViewers?: Resolver<Maybe<Array<ResolversTypes['User']>>, ParentType, ContextType>;
  liveStreamCurrentViewersTotal?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  liveStreamEndTime?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  liveStreamStartTime?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  liveStreamURL?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  liveStreamViewersTotal?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  liveStreamWaiters?: Resolver<Maybe<Array<ResolversTypes['User']>>, ParentType, ContextType>;
  liveStreamWaitersTotal?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  muxLiveStreamStatus?: Resolver<Maybe<ResolversTypes['MuxLiveStreamStatus']>, ParentType, ContextType>;
  muxLiveStreamStatusLastUpdated?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  name?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  photo?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  rating?: Resolver<Maybe<ResolversTypes['Float']>, ParentType, ContextType>;
  refundEndTime?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  repeatRule?: Resolver<Maybe<ResolversTypes['RepeatRule']>, ParentType, ContextType>;
  review?: Resolver<Maybe<ResolversTypes['ClassReview']>, ParentType, ContextType>;
  scheduledAttendees?: Resolver<Maybe<Array<ResolversTypes['User']>>, ParentType, ContextType>;
  skillLevel?: Resolver<Maybe<ResolversTypes['ClassSkillLevel']>, ParentType, ContextType>;
  startTime?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  status?: Resolver<Maybe<ResolversTypes['ClassStatus']>, ParentType, ContextType>;
  streamKey?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  totalCapacity?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  type?: Resolver<Maybe<ResolversTypes['ClassType']>, ParentType, ContextType>;
  usedCapacity?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  videos?: Resolver<Maybe<Array<ResolversTypes['ClassVideo']>>, ParentType, ContextType>;
};

export type ClassBookingResolvers<ContextType = Context, ParentType extends ResolversParentTypes['ClassBooking'] = ResolversParentTypes['ClassBooking']> = {
  class?: Resolver<Maybe<ResolversTypes['Class']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  user?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType>;
};

export type ClassCommentResolvers<ContextType = Context, ParentType extends ResolversParentTypes['ClassComment'] = ResolversParentTypes['ClassComment']> = {
  comment?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  elapsedSeconds?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  isDuringLiveStream?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  mood?: Resolver<Maybe<ResolversTypes['Mood']>, ParentType, ContextType>;
  tip?: Resolver<Maybe<ResolversTypes['Tip']>, ParentType, ContextType>;
  user?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType>;
};

export type ClassDetailResolvers<ContextType = Context, ParentType extends ResolversParentTypes['ClassDetail'] = ResolversParentTypes['ClassDetail']> = {
  activity?: Resolver<Maybe<ResolversTypes['Activity']>, ParentType, ContextType>;
  description?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  equipmentNeeded?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  instructor?: Resolver<Maybe<ResolversTypes['Instructor']>, ParentType, ContextType>;
  isActive?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  name?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  photo?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  skillLevel?: Resolver<Maybe<ResolversTypes['ClassSkillLevel']>, ParentType, ContextType>;
};

export type ClassImageResolvers<ContextType = Context, ParentType extends ResolversParentTypes['ClassImage'] = ResolversParentTypes['ClassImage']> = {
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  url?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type ClassNoShowsFeedResolvers<ContextType = Context, ParentType extends ResolversParentTypes['ClassNoShowsFeed'] = ResolversParentTypes['ClassNoShowsFeed']> = {
  total?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
};

export type ClassReviewResolvers<ContextType = Context, ParentType extends ResolversParentTypes['ClassReview'] = ResolversParentTypes['ClassReview']> = {
  class?: Resolver<Maybe<ResolversTypes['Class']>, ParentType, ContextType>;
  createdTime?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  feedback?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  rating?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  streamQualityRating?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  user?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType>;
};

export type ClassReviewsFeedResolvers<ContextType = Context, ParentType extends ResolversParentTypes['ClassReviewsFeed'] = ResolversParentTypes['ClassReviewsFeed']> = {
  classReviews?: Resolver<Maybe<Array<ResolversTypes['ClassReview']>>, ParentType, ContextType>;
  total?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
};

export type ClassScheduleResolvers<ContextType = Context, ParentType extends ResolversParentTypes['ClassSchedule'] = ResolversParentTypes['ClassSchedule']> = {
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
};

export type ClassScheduledAttendeesFeedResolvers<ContextType = Context, ParentType extends ResolversParentTypes['ClassScheduledAttendeesFeed'] = ResolversParentTypes['ClassScheduledAttendeesFeed']> = {
  scheduledAttendees?: Resolver<Maybe<Array<ResolversTypes['ScheduledAttendee']>>, ParentType, ContextType>;
  total?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
};

export type ClassUpdateNoteResolvers<ContextType = Context, ParentType extends ResolversParentTypes['ClassUpdateNote'] = ResolversParentTypes['ClassUpdateNote']> = {
  class?: Resolver<Maybe<ResolversTypes['Class']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  note?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type ClassVideoResolvers<ContextType = Context, ParentType extends ResolversParentTypes['ClassVideo'] = ResolversParentTypes['ClassVideo']> = {
  duration?: Resolver<Maybe<ResolversTypes['Float']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  thumbnailURL?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType, Partial<ClassVideoThumbnailUrlArgs>>;
  url?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type ClassViewResolvers<ContextType = Context, ParentType extends ResolversParentTypes['ClassView'] = ResolversParentTypes['ClassView']> = {
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  viewedTime?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
};

export type ClassViewerResolvers<ContextType = Context, ParentType extends ResolversParentTypes['ClassViewer'] = ResolversParentTypes['ClassViewer']> = {
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  user?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType>;
  views?: Resolver<Maybe<Array<ResolversTypes['ClassView']>>, ParentType, ContextType>;
};

export type ClassViewersFeedResolvers<ContextType = Context, ParentType extends ResolversParentTypes['ClassViewersFeed'] = ResolversParentTypes['ClassViewersFeed']> = {
  total?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  viewers?: Resolver<Maybe<Array<ResolversTypes['ClassViewer']>>, ParentType, ContextType>;
};

export type ClassesFeedResolvers<ContextType = Context, ParentType extends ResolversParentTypes['ClassesFeed'] = ResolversParentTypes['ClassesFeed']> = {
  classes?: Resolver<Maybe<Array<ResolversTypes['Class']>>, ParentType, ContextType>;
  total?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
};

export type DirectMessageConversationResolvers<ContextType = Context, ParentType extends ResolversParentTypes['DirectMessageConversation'] = ResolversParentTypes['DirectMessageConversation']> = {
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  latestMessage?: Resolver<Maybe<ResolversTypes['DirectMessageRecord']>, ParentType, ContextType>;
};

export type DirectMessageConversationsFeedResolvers<ContextType = Context, ParentType extends ResolversParentTypes['DirectMessageConversationsFeed'] = ResolversParentTypes['DirectMessageConversationsFeed']> = {
  conversations?: Resolver<Maybe<Array<ResolversTypes['DirectMessageConversation']>>, ParentType, ContextType>;
  total?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
};

export type DirectMessageRecordResolvers<ContextType = Context, ParentType extends ResolversParentTypes['DirectMessageRecord'] = ResolversParentTypes['DirectMessageRecord']> = {
  createdTime?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  message?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  recipient?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType>;
  seenTime?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  sender?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType>;
};

export type DirectMessagesFeedResolvers<ContextType = Context, ParentType extends ResolversParentTypes['DirectMessagesFeed'] = ResolversParentTypes['DirectMessagesFeed']> = {
  directMessages?: Resolver<Maybe<Array<ResolversTypes['DirectMessageRecord']>>, ParentType, ContextType>;
  total?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
};

export type DropInPriceResolvers<ContextType = Context, ParentType extends ResolversParentTypes['DropInPrice'] = ResolversParentTypes['DropInPrice']> = {
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  unitAmount?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
};

export type DropInProductResolvers<ContextType = Context, ParentType extends ResolversParentTypes['DropInProduct'] = ResolversParentTypes['DropInProduct']> = {
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  primaryPrice?: Resolver<Maybe<ResolversTypes['DropInPrice']>, ParentType, ContextType>;
};

export type FeedFeedResolvers<ContextType = Context, ParentType extends ResolversParentTypes['FeedFeed'] = ResolversParentTypes['FeedFeed']> = {
  feed?: Resolver<Maybe<Array<ResolversTypes['FeedItem']>>, ParentType, ContextType>;
  total?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
};

export type FeedItemResolvers<ContextType = Context, ParentType extends ResolversParentTypes['FeedItem'] = ResolversParentTypes['FeedItem']> = {
  checkin?: Resolver<Maybe<ResolversTypes['Checkin']>, ParentType, ContextType>;
  comments?: Resolver<Maybe<Array<ResolversTypes['FeedItemComment']>>, ParentType, ContextType>;
  createdTime?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  highFives?: Resolver<Maybe<Array<ResolversTypes['HighFive']>>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  isReported?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  share?: Resolver<Maybe<ResolversTypes['Share']>, ParentType, ContextType>;
};

export type FeedItemCommentResolvers<ContextType = Context, ParentType extends ResolversParentTypes['FeedItemComment'] = ResolversParentTypes['FeedItemComment']> = {
  comment?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  createdTime?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  feedItem?: Resolver<Maybe<ResolversTypes['FeedItem']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  user?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType>;
};

export type FriendAttendanceResolvers<ContextType = Context, ParentType extends ResolversParentTypes['FriendAttendance'] = ResolversParentTypes['FriendAttendance']> = {
  class?: Resolver<Maybe<ResolversTypes['Class']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  user?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType>;
};

export type FriendRequestRecordResolvers<ContextType = Context, ParentType extends ResolversParentTypes['FriendRequestRecord'] = ResolversParentTypes['FriendRequestRecord']> = {
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  recipient?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType>;
  sender?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType>;
  status?: Resolver<Maybe<ResolversTypes['FriendRequestStatus']>, ParentType, ContextType>;
};

export type GooglePlaceResolvers<ContextType = Context, ParentType extends ResolversParentTypes['GooglePlace'] = ResolversParentTypes['GooglePlace']> = {
  address?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  city?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  lat?: Resolver<Maybe<ResolversTypes['Float']>, ParentType, ContextType>;
  long?: Resolver<Maybe<ResolversTypes['Float']>, ParentType, ContextType>;
  name?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  state?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type GroupResolvers<ContextType = Context, ParentType extends ResolversParentTypes['Group'] = ResolversParentTypes['Group']> = {
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  invitedBy?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType>;
  name?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type GymResolvers<ContextType = Context, ParentType extends ResolversParentTypes['Gym'] = ResolversParentTypes['Gym']> = {
  address?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  backgroundImage?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  city?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  distance?: Resolver<Maybe<ResolversTypes['Float']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  isFavorite?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  isFree?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  isOpen?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  isOpenNotes?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  knowBeforeYouGo?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  name?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  rating?: Resolver<Maybe<ResolversTypes['Float']>, ParentType, ContextType>;
  ratingTotal?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  scheduleURL?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  state?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  zip?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type Gym2Resolvers<ContextType = Context, ParentType extends ResolversParentTypes['Gym2'] = ResolversParentTypes['Gym2']> = {
  activities?: Resolver<Maybe<Array<ResolversTypes['Activity']>>, ParentType, ContextType>;
  address?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  allowFreeCheckins?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  amenities?: Resolver<Maybe<Array<ResolversTypes['Amenity']>>, ParentType, ContextType>;
  backgroundImage?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  backgroundImages?: Resolver<Maybe<Array<ResolversTypes['String']>>, ParentType, ContextType>;
  businessHours?: Resolver<Maybe<ResolversTypes['BusinessHours']>, ParentType, ContextType>;
  checkinInstructions?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  city?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  description?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  distance?: Resolver<Maybe<ResolversTypes['Float']>, ParentType, ContextType>;
  hasReviewed?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  isElite?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  isFavorite?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  isOpen?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  isOpenNotes?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  knowBeforeYouGo?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  latitude?: Resolver<Maybe<ResolversTypes['Float']>, ParentType, ContextType>;
  longitude?: Resolver<Maybe<ResolversTypes['Float']>, ParentType, ContextType>;
  name?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  phoneNumber?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  rating?: Resolver<Maybe<ResolversTypes['Float']>, ParentType, ContextType>;
  ratingTotal?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  remainingVisits?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  reviews?: Resolver<Maybe<Array<ResolversTypes['GymReview']>>, ParentType, ContextType>;
  reviewsFeed?: Resolver<Maybe<ResolversTypes['GymReviewsFeed']>, ParentType, ContextType, RequireFields<Gym2ReviewsFeedArgs, 'input'>>;
  state?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  totalCheckins?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  visitors?: Resolver<Maybe<Array<ResolversTypes['User']>>, ParentType, ContextType, RequireFields<Gym2VisitorsArgs, 'input'>>;
  visitorsFeed?: Resolver<Maybe<ResolversTypes['GymVisitorsFeed']>, ParentType, ContextType, RequireFields<Gym2VisitorsFeedArgs, 'input'>>;
};

export type GymReviewResolvers<ContextType = Context, ParentType extends ResolversParentTypes['GymReview'] = ResolversParentTypes['GymReview']> = {
  comment?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  createdTime?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  rating?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  user?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType>;
};

export type GymReviewsFeedResolvers<ContextType = Context, ParentType extends ResolversParentTypes['GymReviewsFeed'] = ResolversParentTypes['GymReviewsFeed']> = {
  reviews?: Resolver<Maybe<Array<ResolversTypes['GymReview']>>, ParentType, ContextType>;
  total?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
};

export type GymVisitorsFeedResolvers<ContextType = Context, ParentType extends ResolversParentTypes['GymVisitorsFeed'] = ResolversParentTypes['GymVisitorsFeed']> = {
  total?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  visitors?: Resolver<Maybe<Array<ResolversTypes['User']>>, ParentType, ContextType>;
};

export type GymsFeedResolvers<ContextType = Context, ParentType extends ResolversParentTypes['GymsFeed'] = ResolversParentTypes['GymsFeed']> = {
  gyms?: Resolver<Maybe<Array<ResolversTypes['Gym2']>>, ParentType, ContextType>;
};

export type HighFiveResolvers<ContextType = Context, ParentType extends ResolversParentTypes['HighFive'] = ResolversParentTypes['HighFive']> = {
  feedItem?: Resolver<Maybe<ResolversTypes['FeedItem']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  user?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType>;
};

export type HoursRangeResolvers<ContextType = Context, ParentType extends ResolversParentTypes['HoursRange'] = ResolversParentTypes['HoursRange']> = {
  closeHours?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  closeMinutes?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  openHours?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  openMinutes?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
};

export type InstructorResolvers<ContextType = Context, ParentType extends ResolversParentTypes['Instructor'] = ResolversParentTypes['Instructor']> = {
  activities?: Resolver<Maybe<Array<ResolversTypes['Activity']>>, ParentType, ContextType>;
  adminRating?: Resolver<Maybe<ResolversTypes['Float']>, ParentType, ContextType>;
  approvedTime?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  bio?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  classSettings?: Resolver<Maybe<ResolversTypes['InstructorClassSettings']>, ParentType, ContextType>;
  directMessageSettings?: Resolver<Maybe<ResolversTypes['InstructorDirectMessageSettings']>, ParentType, ContextType>;
  hasReviewed?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  hasValidPayoutAccount?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  instagramUsername?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  instructorProducts?: Resolver<Maybe<Array<ResolversTypes['InstructorProduct']>>, ParentType, ContextType>;
  integratedWithInstagram?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  isApproved?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  isFavorite?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  isReadyForReview?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  rating?: Resolver<Maybe<ResolversTypes['Float']>, ParentType, ContextType>;
  ratingTotal?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  subscribers?: Resolver<Maybe<ResolversTypes['UsersFeed']>, ParentType, ContextType, RequireFields<InstructorSubscribersArgs, 'input'>>;
  subscribersTotal?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  urlSlug?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  user?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType>;
};

export type InstructorClassSettingsResolvers<ContextType = Context, ParentType extends ResolversParentTypes['InstructorClassSettings'] = ResolversParentTypes['InstructorClassSettings']> = {
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  noRefundWindowHours?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
};

export type InstructorDirectMessageSettingsResolvers<ContextType = Context, ParentType extends ResolversParentTypes['InstructorDirectMessageSettings'] = ResolversParentTypes['InstructorDirectMessageSettings']> = {
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  includeConversations?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  includeEveryone?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  includeFollowers?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  includeInPersonAttendees?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  includeLiveStreamAttendees?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  includeSubscribers?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
};

export type InstructorFavoriteResolvers<ContextType = Context, ParentType extends ResolversParentTypes['InstructorFavorite'] = ResolversParentTypes['InstructorFavorite']> = {
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  user?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType>;
};

export type InstructorProductResolvers<ContextType = Context, ParentType extends ResolversParentTypes['InstructorProduct'] = ResolversParentTypes['InstructorProduct']> = {
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  instructor?: Resolver<Maybe<ResolversTypes['Instructor']>, ParentType, ContextType>;
  price?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
};

export type InstructorSubscriptionResolvers<ContextType = Context, ParentType extends ResolversParentTypes['InstructorSubscription'] = ResolversParentTypes['InstructorSubscription']> = {
  cancelsAtPeriodEnd?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  currentPeriodEndTime?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  instructorProduct?: Resolver<Maybe<ResolversTypes['InstructorProduct']>, ParentType, ContextType>;
  status?: Resolver<Maybe<ResolversTypes['StripeSubscriptionStatus']>, ParentType, ContextType>;
  subscribedAtTime?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  user?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType>;
};

export type InstructorSubscriptionsFeedResolvers<ContextType = Context, ParentType extends ResolversParentTypes['InstructorSubscriptionsFeed'] = ResolversParentTypes['InstructorSubscriptionsFeed']> = {
  instructorSubscriptions?: Resolver<Maybe<Array<ResolversTypes['InstructorSubscription']>>, ParentType, ContextType>;
  total?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
};

export type InstructorSuggestionResolvers<ContextType = Context, ParentType extends ResolversParentTypes['InstructorSuggestion'] = ResolversParentTypes['InstructorSuggestion']> = {
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
};

export type InstructorsFeedResolvers<ContextType = Context, ParentType extends ResolversParentTypes['InstructorsFeed'] = ResolversParentTypes['InstructorsFeed']> = {
  instructors?: Resolver<Maybe<Array<ResolversTypes['Instructor']>>, ParentType, ContextType>;
  total?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
};

export type MemberSubscriptionResolvers<ContextType = Context, ParentType extends ResolversParentTypes['MemberSubscription'] = ResolversParentTypes['MemberSubscription']> = {
  cancelsAtPeriodEnd?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  hasVenueAccess?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  hasVirtualAccess?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  nextBillingDate?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  plan?: Resolver<Maybe<ResolversTypes['StripePlan']>, ParentType, ContextType>;
  status?: Resolver<Maybe<ResolversTypes['StripeSubscriptionStatus']>, ParentType, ContextType>;
};

export type MoodResolvers<ContextType = Context, ParentType extends ResolversParentTypes['Mood'] = ResolversParentTypes['Mood']> = {
  emoji?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  name?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  totalCheckins?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType, RequireFields<MoodTotalCheckinsArgs, 'input'>>;
};

export type MutationResolvers<ContextType = Context, ParentType extends ResolversParentTypes['Mutation'] = ResolversParentTypes['Mutation']> = {
  acceptFriendRequest?: Resolver<Maybe<ResolversTypes['FriendRequestRecord']>, ParentType, ContextType, RequireFields<MutationAcceptFriendRequestArgs, 'input'>>;
  addActivityToQuickPicks?: Resolver<Maybe<ResolversTypes['Activity']>, ParentType, ContextType, RequireFields<MutationAddActivityToQuickPicksArgs, 'activityId'>>;
  addClassToSchedule?: Resolver<Maybe<ResolversTypes['Class']>, ParentType, ContextType, RequireFields<MutationAddClassToScheduleArgs, 'input'>>;
  addCommentToFeedItem?: Resolver<Maybe<ResolversTypes['FeedItem']>, ParentType, ContextType, RequireFields<MutationAddCommentToFeedItemArgs, 'input'>>;
  addGroupDependent?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType, RequireFields<MutationAddGroupDependentArgs, 'input'>>;
  addGymToFavorites?: Resolver<Maybe<ResolversTypes['Gym2']>, ParentType, ContextType, RequireFields<MutationAddGymToFavoritesArgs, 'gymId'>>;
  addInstructorToFavorites?: Resolver<Maybe<ResolversTypes['Instructor']>, ParentType, ContextType, RequireFields<MutationAddInstructorToFavoritesArgs, 'input'>>;
  addPaymentMethod?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType, RequireFields<MutationAddPaymentMethodArgs, 'input'>>;
  blockDirectMessage?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType, RequireFields<MutationBlockDirectMessageArgs, 'input'>>;
  cancelClass?: Resolver<Maybe<ResolversTypes['Class']>, ParentType, ContextType, RequireFields<MutationCancelClassArgs, 'input'>>;
  cancelClassRepeatRule?: Resolver<Maybe<ResolversTypes['RepeatRule']>, ParentType, ContextType, RequireFields<MutationCancelClassRepeatRuleArgs, 'input'>>;
  cancelFriendRequest?: Resolver<Maybe<ResolversTypes['FriendRequestRecord']>, ParentType, ContextType, RequireFields<MutationCancelFriendRequestArgs, 'input'>>;
  cancelInstructorSubscription?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType, RequireFields<MutationCancelInstructorSubscriptionArgs, 'input'>>;
  cancelSubscription?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType, RequireFields<MutationCancelSubscriptionArgs, 'input'>>;
  checkVerificationCode?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType, RequireFields<MutationCheckVerificationCodeArgs, 'input'>>;
  checkin?: Resolver<Maybe<ResolversTypes['Checkin']>, ParentType, ContextType, RequireFields<MutationCheckinArgs, 'input'>>;
  createBillingAccount?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType>;
  createClass?: Resolver<Maybe<ResolversTypes['Class']>, ParentType, ContextType, RequireFields<MutationCreateClassArgs, 'input'>>;
  createClassDetail?: Resolver<Maybe<ResolversTypes['ClassDetail']>, ParentType, ContextType, RequireFields<MutationCreateClassDetailArgs, 'input'>>;
  createClassSchedule?: Resolver<Maybe<ResolversTypes['ClassSchedule']>, ParentType, ContextType, RequireFields<MutationCreateClassScheduleArgs, 'input'>>;
  createInstructorProduct?: Resolver<Maybe<ResolversTypes['Instructor']>, ParentType, ContextType, RequireFields<MutationCreateInstructorProductArgs, 'input'>>;
  createLiveStream?: Resolver<Maybe<ResolversTypes['Class']>, ParentType, ContextType, RequireFields<MutationCreateLiveStreamArgs, 'input'>>;
  createPayoutAccountLink?: Resolver<Maybe<ResolversTypes['PayoutAccountLink']>, ParentType, ContextType, RequireFields<MutationCreatePayoutAccountLinkArgs, 'input'>>;
  declineFriendRequest?: Resolver<Maybe<ResolversTypes['FriendRequestRecord']>, ParentType, ContextType, RequireFields<MutationDeclineFriendRequestArgs, 'input'>>;
  deleteClass?: Resolver<Maybe<ResolversTypes['Class']>, ParentType, ContextType, RequireFields<MutationDeleteClassArgs, 'input'>>;
  deleteClassDetail?: Resolver<Maybe<ResolversTypes['ClassDetail']>, ParentType, ContextType, RequireFields<MutationDeleteClassDetailArgs, 'input'>>;
  endLiveStream?: Resolver<Maybe<ResolversTypes['Class']>, ParentType, ContextType, RequireFields<MutationEndLiveStreamArgs, 'input'>>;
  highFiveFeedItem?: Resolver<Maybe<ResolversTypes['FeedItem']>, ParentType, ContextType, RequireFields<MutationHighFiveFeedItemArgs, 'input'>>;
  leaveClassReview?: Resolver<Maybe<ResolversTypes['Class']>, ParentType, ContextType, RequireFields<MutationLeaveClassReviewArgs, 'input'>>;
  leaveCommentOnVideo?: Resolver<Maybe<ResolversTypes['Class']>, ParentType, ContextType, RequireFields<MutationLeaveCommentOnVideoArgs, 'input'>>;
  leaveTip?: Resolver<Maybe<ResolversTypes['Tip']>, ParentType, ContextType, RequireFields<MutationLeaveTipArgs, 'input'>>;
  linkFacebookAccount?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType, RequireFields<MutationLinkFacebookAccountArgs, 'input'>>;
  login?: Resolver<Maybe<ResolversTypes['AuthPayload']>, ParentType, ContextType, RequireFields<MutationLoginArgs, 'input'>>;
  markAccountAsPrivate?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType>;
  markAccountAsPublic?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType>;
  markClassVideosAsPrivate?: Resolver<Maybe<ResolversTypes['Class']>, ParentType, ContextType, RequireFields<MutationMarkClassVideosAsPrivateArgs, 'input'>>;
  markClassVideosAsPublic?: Resolver<Maybe<ResolversTypes['Class']>, ParentType, ContextType, RequireFields<MutationMarkClassVideosAsPublicArgs, 'input'>>;
  markDirectMessagesAsSeen?: Resolver<Maybe<Array<ResolversTypes['DirectMessageRecord']>>, ParentType, ContextType, RequireFields<MutationMarkDirectMessagesAsSeenArgs, 'input'>>;
  markNotificationsAsSeen?: Resolver<Maybe<Array<ResolversTypes['Notification']>>, ParentType, ContextType, RequireFields<MutationMarkNotificationsAsSeenArgs, 'input'>>;
  proxyLogin?: Resolver<Maybe<ResolversTypes['AuthPayload']>, ParentType, ContextType, RequireFields<MutationProxyLoginArgs, 'input'>>;
  publishCheckin?: Resolver<Maybe<ResolversTypes['Checkin']>, ParentType, ContextType, RequireFields<MutationPublishCheckinArgs, 'input'>>;
  purchaseClass?: Resolver<Maybe<ResolversTypes['Class']>, ParentType, ContextType, RequireFields<MutationPurchaseClassArgs, 'input'>>;
  purchaseClassAsGuest?: Resolver<Maybe<ResolversTypes['PurchaseClassAsGuestPayload']>, ParentType, ContextType, RequireFields<MutationPurchaseClassAsGuestArgs, 'input'>>;
  registerAnonymousUser?: Resolver<Maybe<ResolversTypes['AuthPayload']>, ParentType, ContextType, RequireFields<MutationRegisterAnonymousUserArgs, 'input'>>;
  registerUser?: Resolver<Maybe<ResolversTypes['AuthPayload']>, ParentType, ContextType, RequireFields<MutationRegisterUserArgs, 'input'>>;
  removeActivityFromQuickPicks?: Resolver<Maybe<ResolversTypes['Activity']>, ParentType, ContextType, RequireFields<MutationRemoveActivityFromQuickPicksArgs, 'activityId'>>;
  removeClassFromSchedule?: Resolver<Maybe<ResolversTypes['Class']>, ParentType, ContextType, RequireFields<MutationRemoveClassFromScheduleArgs, 'input'>>;
  removeCommentFromFeedItem?: Resolver<Maybe<ResolversTypes['FeedItem']>, ParentType, ContextType, RequireFields<MutationRemoveCommentFromFeedItemArgs, 'input'>>;
  removeGroupDependent?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType, RequireFields<MutationRemoveGroupDependentArgs, 'input'>>;
  removeGymFromFavorites?: Resolver<Maybe<ResolversTypes['Gym2']>, ParentType, ContextType, RequireFields<MutationRemoveGymFromFavoritesArgs, 'gymId'>>;
  removeHighFiveFromFeedItem?: Resolver<Maybe<ResolversTypes['FeedItem']>, ParentType, ContextType, RequireFields<MutationRemoveHighFiveFromFeedItemArgs, 'input'>>;
  removeInstructorFromFavorites?: Resolver<Maybe<ResolversTypes['Instructor']>, ParentType, ContextType, RequireFields<MutationRemoveInstructorFromFavoritesArgs, 'input'>>;
  renewInstructorSubscription?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType, RequireFields<MutationRenewInstructorSubscriptionArgs, 'input'>>;
  reportDirectMessage?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType, RequireFields<MutationReportDirectMessageArgs, 'input'>>;
  reportFeedItem?: Resolver<Maybe<ResolversTypes['FeedItem']>, ParentType, ContextType, RequireFields<MutationReportFeedItemArgs, 'input'>>;
  reviewGym?: Resolver<Maybe<ResolversTypes['Gym2']>, ParentType, ContextType, RequireFields<MutationReviewGymArgs, 'input'>>;
  reviewInstructor?: Resolver<Maybe<ResolversTypes['Instructor']>, ParentType, ContextType, RequireFields<MutationReviewInstructorArgs, 'input'>>;
  sendBuddyPass?: Resolver<Maybe<ResolversTypes['BuddyPass']>, ParentType, ContextType, RequireFields<MutationSendBuddyPassArgs, 'input'>>;
  sendDirectMessage?: Resolver<Maybe<ResolversTypes['DirectMessageRecord']>, ParentType, ContextType, RequireFields<MutationSendDirectMessageArgs, 'input'>>;
  sendDirectMessageToClass?: Resolver<Maybe<ResolversTypes['SendDirectMessageToClassPayload']>, ParentType, ContextType, RequireFields<MutationSendDirectMessageToClassArgs, 'input'>>;
  sendFriendRequests?: Resolver<Maybe<Array<ResolversTypes['FriendRequestRecord']>>, ParentType, ContextType, RequireFields<MutationSendFriendRequestsArgs, 'input'>>;
  sendVerificationCode?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType, RequireFields<MutationSendVerificationCodeArgs, 'input'>>;
  setVideoViewStatus?: Resolver<Maybe<ResolversTypes['SetVideoViewStatusPayload']>, ParentType, ContextType, RequireFields<MutationSetVideoViewStatusArgs, 'input'>>;
  starClass?: Resolver<Maybe<ResolversTypes['Class']>, ParentType, ContextType, RequireFields<MutationStarClassArgs, 'input'>>;
  subscribe?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType, RequireFields<MutationSubscribeArgs, 'input'>>;
  subscribeToInstructor?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType, RequireFields<MutationSubscribeToInstructorArgs, 'input'>>;
  suggestInstructor?: Resolver<Maybe<ResolversTypes['InstructorSuggestion']>, ParentType, ContextType, RequireFields<MutationSuggestInstructorArgs, 'input'>>;
  unblockDirectMessage?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType, RequireFields<MutationUnblockDirectMessageArgs, 'input'>>;
  unfriend?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType, RequireFields<MutationUnfriendArgs, 'input'>>;
  unstarClass?: Resolver<Maybe<ResolversTypes['Class']>, ParentType, ContextType, RequireFields<MutationUnstarClassArgs, 'input'>>;
  updateCheckinActivities?: Resolver<Maybe<ResolversTypes['Checkin']>, ParentType, ContextType, RequireFields<MutationUpdateCheckinActivitiesArgs, 'input'>>;
  updateCheckinComment?: Resolver<Maybe<ResolversTypes['Checkin']>, ParentType, ContextType, RequireFields<MutationUpdateCheckinCommentArgs, 'input'>>;
  updateCheckinMood?: Resolver<Maybe<ResolversTypes['Checkin']>, ParentType, ContextType, RequireFields<MutationUpdateCheckinMoodArgs, 'input'>>;
  updateCheckinPrivacy?: Resolver<Maybe<ResolversTypes['Checkin']>, ParentType, ContextType, RequireFields<MutationUpdateCheckinPrivacyArgs, 'input'>>;
  updateCheckinTaggedUsers?: Resolver<Maybe<ResolversTypes['Checkin']>, ParentType, ContextType, RequireFields<MutationUpdateCheckinTaggedUsersArgs, 'input'>>;
  updateClass?: Resolver<Maybe<ResolversTypes['Class']>, ParentType, ContextType, RequireFields<MutationUpdateClassArgs, 'input'>>;
  updateClassDetail?: Resolver<Maybe<ResolversTypes['ClassDetail']>, ParentType, ContextType, RequireFields<MutationUpdateClassDetailArgs, 'input'>>;
  updateInstructorActivities?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType, RequireFields<MutationUpdateInstructorActivitiesArgs, 'input'>>;
  updateInstructorBio?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType, RequireFields<MutationUpdateInstructorBioArgs, 'input'>>;
  updateInstructorClassSettings?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType, RequireFields<MutationUpdateInstructorClassSettingsArgs, 'input'>>;
  updateInstructorDirectMessageSettings?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType, RequireFields<MutationUpdateInstructorDirectMessageSettingsArgs, 'input'>>;
  updateInstructorInstagram?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType, RequireFields<MutationUpdateInstructorInstagramArgs, 'input'>>;
  updateInstructorProductPrice?: Resolver<Maybe<ResolversTypes['Instructor']>, ParentType, ContextType, RequireFields<MutationUpdateInstructorProductPriceArgs, 'input'>>;
  updateUserLocation?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType, RequireFields<MutationUpdateUserLocationArgs, 'input'>>;
  updateUserName?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType, RequireFields<MutationUpdateUserNameArgs, 'input'>>;
  uploadCheckinPhoto?: Resolver<Maybe<ResolversTypes['Checkin']>, ParentType, ContextType, RequireFields<MutationUploadCheckinPhotoArgs, 'input'>>;
  uploadUserPhoto?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType, RequireFields<MutationUploadUserPhotoArgs, 'input'>>;
};

export type NotificationResolvers<ContextType = Context, ParentType extends ResolversParentTypes['Notification'] = ResolversParentTypes['Notification']> = {
  bookedClass?: Resolver<Maybe<ResolversTypes['ClassBooking']>, ParentType, ContextType>;
  classCancelled?: Resolver<Maybe<ResolversTypes['Class']>, ParentType, ContextType>;
  classReview?: Resolver<Maybe<ResolversTypes['ClassReview']>, ParentType, ContextType>;
  classUpdated?: Resolver<Maybe<ResolversTypes['Class']>, ParentType, ContextType>;
  classUpdatedWithNote?: Resolver<Maybe<ResolversTypes['ClassUpdateNote']>, ParentType, ContextType>;
  createdTime?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  directMessage?: Resolver<Maybe<ResolversTypes['DirectMessageRecord']>, ParentType, ContextType>;
  favoritedInstructor?: Resolver<Maybe<ResolversTypes['InstructorFavorite']>, ParentType, ContextType>;
  feedItemComment?: Resolver<Maybe<ResolversTypes['FeedItemComment']>, ParentType, ContextType>;
  feedItemHighFive?: Resolver<Maybe<ResolversTypes['HighFive']>, ParentType, ContextType>;
  friendAttendingClass?: Resolver<Maybe<ResolversTypes['FriendAttendance']>, ParentType, ContextType>;
  friendRequest?: Resolver<Maybe<ResolversTypes['FriendRequestRecord']>, ParentType, ContextType>;
  group?: Resolver<Maybe<ResolversTypes['Group']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  inPersonReviewReminder?: Resolver<Maybe<ResolversTypes['ReviewReminder']>, ParentType, ContextType>;
  registeredUser?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType>;
  seenTime?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  share?: Resolver<Maybe<ResolversTypes['Share']>, ParentType, ContextType>;
  subscribedInstructor?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType>;
  taggedInFeedItem?: Resolver<Maybe<ResolversTypes['FeedItem']>, ParentType, ContextType>;
  videoUploadProcessed?: Resolver<Maybe<ResolversTypes['Class']>, ParentType, ContextType>;
};

export type NotificationsFeedResolvers<ContextType = Context, ParentType extends ResolversParentTypes['NotificationsFeed'] = ResolversParentTypes['NotificationsFeed']> = {
  notifications?: Resolver<Maybe<Array<ResolversTypes['Notification']>>, ParentType, ContextType>;
};

export type PaymentMethodResolvers<ContextType = Context, ParentType extends ResolversParentTypes['PaymentMethod'] = ResolversParentTypes['PaymentMethod']> = {
  cardBrand?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  cardExpirationMonth?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  cardExpirationYear?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  cardLast4?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  isDefault?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  type?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type PayoutAccountLinkResolvers<ContextType = Context, ParentType extends ResolversParentTypes['PayoutAccountLink'] = ResolversParentTypes['PayoutAccountLink']> = {
  link?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type PurchaseClassAsGuestPayloadResolvers<ContextType = Context, ParentType extends ResolversParentTypes['PurchaseClassAsGuestPayload'] = ResolversParentTypes['PurchaseClassAsGuestPayload']> = {
  class?: Resolver<Maybe<ResolversTypes['Class']>, ParentType, ContextType>;
  user?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType>;
};

export type QueryResolvers<ContextType = Context, ParentType extends ResolversParentTypes['Query'] = ResolversParentTypes['Query']> = {
  accessFlags?: Resolver<Maybe<Array<ResolversTypes['AccessFlag']>>, ParentType, ContextType, RequireFields<QueryAccessFlagsArgs, 'input'>>;
  activities?: Resolver<Maybe<Array<ResolversTypes['Activity']>>, ParentType, ContextType>;
  activity?: Resolver<Maybe<ResolversTypes['Activity']>, ParentType, ContextType, RequireFields<QueryActivityArgs, 'input'>>;
  checkinsFeed?: Resolver<Maybe<ResolversTypes['CheckinsFeed']>, ParentType, ContextType, RequireFields<QueryCheckinsFeedArgs, 'input'>>;
  citiesWithoutGyms?: Resolver<Maybe<Array<ResolversTypes['City']>>, ParentType, ContextType, RequireFields<QueryCitiesWithoutGymsArgs, 'input'>>;
  class?: Resolver<Maybe<ResolversTypes['Class']>, ParentType, ContextType, RequireFields<QueryClassArgs, 'input'>>;
  classDetail?: Resolver<Maybe<ResolversTypes['ClassDetail']>, ParentType, ContextType, RequireFields<QueryClassDetailArgs, 'input'>>;
  classDetails?: Resolver<Maybe<Array<ResolversTypes['ClassDetail']>>, ParentType, ContextType>;
  classNoShowsFeed?: Resolver<Maybe<ResolversTypes['ClassNoShowsFeed']>, ParentType, ContextType, RequireFields<QueryClassNoShowsFeedArgs, 'input'>>;
  classReviewsFeed?: Resolver<Maybe<ResolversTypes['ClassReviewsFeed']>, ParentType, ContextType, RequireFields<QueryClassReviewsFeedArgs, 'input'>>;
  classScheduledAttendeesFeed?: Resolver<Maybe<ResolversTypes['ClassScheduledAttendeesFeed']>, ParentType, ContextType, RequireFields<QueryClassScheduledAttendeesFeedArgs, 'input'>>;
  classViewersFeed?: Resolver<Maybe<ResolversTypes['ClassViewersFeed']>, ParentType, ContextType, RequireFields<QueryClassViewersFeedArgs, 'input'>>;
  classesFeed?: Resolver<Maybe<ResolversTypes['ClassesFeed']>, ParentType, ContextType, RequireFields<QueryClassesFeedArgs, 'input'>>;
  directMessageConversationsFeed?: Resolver<Maybe<ResolversTypes['DirectMessageConversationsFeed']>, ParentType, ContextType, RequireFields<QueryDirectMessageConversationsFeedArgs, 'input'>>;
  directMessagesFeed?: Resolver<Maybe<ResolversTypes['DirectMessagesFeed']>, ParentType, ContextType, RequireFields<QueryDirectMessagesFeedArgs, 'input'>>;
  feedFeed?: Resolver<Maybe<ResolversTypes['FeedFeed']>, ParentType, ContextType, RequireFields<QueryFeedFeedArgs, 'input'>>;
  feedItem?: Resolver<Maybe<ResolversTypes['FeedItem']>, ParentType, ContextType, RequireFields<QueryFeedItemArgs, 'input'>>;
  googlePlace?: Resolver<Maybe<ResolversTypes['GooglePlace']>, ParentType, ContextType, RequireFields<QueryGooglePlaceArgs, 'input'>>;
  googlePlaces?: Resolver<Maybe<Array<ResolversTypes['GooglePlace']>>, ParentType, ContextType, RequireFields<QueryGooglePlacesArgs, 'input'>>;
  gym?: Resolver<Maybe<ResolversTypes['Gym2']>, ParentType, ContextType, RequireFields<QueryGymArgs, 'id'>>;
  gymsFeed?: Resolver<Maybe<ResolversTypes['GymsFeed']>, ParentType, ContextType, RequireFields<QueryGymsFeedArgs, 'input'>>;
  instructor?: Resolver<Maybe<ResolversTypes['Instructor']>, ParentType, ContextType, RequireFields<QueryInstructorArgs, 'input'>>;
  instructorByUrlSlug?: Resolver<Maybe<ResolversTypes['Instructor']>, ParentType, ContextType, RequireFields<QueryInstructorByUrlSlugArgs, 'input'>>;
  instructorSubscriptionsFeed?: Resolver<Maybe<ResolversTypes['InstructorSubscriptionsFeed']>, ParentType, ContextType, RequireFields<QueryInstructorSubscriptionsFeedArgs, 'input'>>;
  instructorsFeed?: Resolver<Maybe<ResolversTypes['InstructorsFeed']>, ParentType, ContextType, RequireFields<QueryInstructorsFeedArgs, 'input'>>;
  moods?: Resolver<Maybe<Array<ResolversTypes['Mood']>>, ParentType, ContextType, RequireFields<QueryMoodsArgs, 'input'>>;
  notificationsFeed?: Resolver<Maybe<ResolversTypes['NotificationsFeed']>, ParentType, ContextType, RequireFields<QueryNotificationsFeedArgs, 'input'>>;
  tipsFeed?: Resolver<Maybe<ResolversTypes['TipsFeed']>, ParentType, ContextType, RequireFields<QueryTipsFeedArgs, 'input'>>;
  user?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType, RequireFields<QueryUserArgs, 'input'>>;
  userByPhoneNumber?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType, RequireFields<QueryUserByPhoneNumberArgs, 'input'>>;
  usersFeed?: Resolver<Maybe<ResolversTypes['UsersFeed']>, ParentType, ContextType, RequireFields<QueryUsersFeedArgs, 'input'>>;
};

export type RepeatRuleResolvers<ContextType = Context, ParentType extends ResolversParentTypes['RepeatRule'] = ResolversParentTypes['RepeatRule']> = {
  day?: Resolver<Maybe<ResolversTypes['Weekday']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  time?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type ReviewReminderResolvers<ContextType = Context, ParentType extends ResolversParentTypes['ReviewReminder'] = ResolversParentTypes['ReviewReminder']> = {
  class?: Resolver<Maybe<ResolversTypes['Class']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
};

export type ScheduledAttendeeResolvers<ContextType = Context, ParentType extends ResolversParentTypes['ScheduledAttendee'] = ResolversParentTypes['ScheduledAttendee']> = {
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  user?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType>;
};

export type SendDirectMessageToClassPayloadResolvers<ContextType = Context, ParentType extends ResolversParentTypes['SendDirectMessageToClassPayload'] = ResolversParentTypes['SendDirectMessageToClassPayload']> = {
  directMessages?: Resolver<Maybe<Array<ResolversTypes['DirectMessageRecord']>>, ParentType, ContextType>;
};

export type SetVideoViewStatusPayloadResolvers<ContextType = Context, ParentType extends ResolversParentTypes['SetVideoViewStatusPayload'] = ResolversParentTypes['SetVideoViewStatusPayload']> = {
  anonymousUserId?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  class?: Resolver<Maybe<ResolversTypes['Class']>, ParentType, ContextType>;
};

export type ShareResolvers<ContextType = Context, ParentType extends ResolversParentTypes['Share'] = ResolversParentTypes['Share']> = {
  class?: Resolver<Maybe<ResolversTypes['Class']>, ParentType, ContextType>;
  comment?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  sharer?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType>;
};

export type SubscriptionResolvers<ContextType = Context, ParentType extends ResolversParentTypes['Subscription'] = ResolversParentTypes['Subscription']> = {
  buddyPassSent?: SubscriptionResolver<Maybe<ResolversTypes['User']>, "buddyPassSent", ParentType, ContextType>;
  classAdded?: SubscriptionResolver<Maybe<ResolversTypes['Class']>, "classAdded", ParentType, ContextType>;
  classComment?: SubscriptionResolver<Maybe<ResolversTypes['Class']>, "classComment", ParentType, ContextType, RequireFields<SubscriptionClassCommentArgs, 'input'>>;
  classOver?: SubscriptionResolver<Maybe<ResolversTypes['Class']>, "classOver", ParentType, ContextType>;
  classScheduledAttendeesUpdated?: SubscriptionResolver<Maybe<ResolversTypes['Class']>, "classScheduledAttendeesUpdated", ParentType, ContextType>;
  directMessageSent?: SubscriptionResolver<Maybe<ResolversTypes['DirectMessageRecord']>, "directMessageSent", ParentType, ContextType, RequireFields<SubscriptionDirectMessageSentArgs, 'input'>>;
  feedItemAdded?: SubscriptionResolver<Maybe<ResolversTypes['FeedItem']>, "feedItemAdded", ParentType, ContextType>;
  feedItemCommentsUpdated?: SubscriptionResolver<Maybe<ResolversTypes['FeedItem']>, "feedItemCommentsUpdated", ParentType, ContextType>;
  feedItemHighFivesUpdated?: SubscriptionResolver<Maybe<ResolversTypes['FeedItem']>, "feedItemHighFivesUpdated", ParentType, ContextType>;
  friendRequestAccepted?: SubscriptionResolver<Maybe<ResolversTypes['FriendRequestRecord']>, "friendRequestAccepted", ParentType, ContextType>;
  instructorPayoutAccountUpdated?: SubscriptionResolver<Maybe<ResolversTypes['Instructor']>, "instructorPayoutAccountUpdated", ParentType, ContextType>;
  liveStreamStatusUpdated?: SubscriptionResolver<Maybe<ResolversTypes['Class']>, "liveStreamStatusUpdated", ParentType, ContextType, RequireFields<SubscriptionLiveStreamStatusUpdatedArgs, 'input'>>;
  newCheckin?: SubscriptionResolver<Maybe<ResolversTypes['Checkin']>, "newCheckin", ParentType, ContextType>;
  newNotification?: SubscriptionResolver<Maybe<ResolversTypes['Notification']>, "newNotification", ParentType, ContextType>;
  removeNotification?: SubscriptionResolver<Maybe<ResolversTypes['Notification']>, "removeNotification", ParentType, ContextType>;
  reportedFeedItem?: SubscriptionResolver<Maybe<ResolversTypes['FeedItem']>, "reportedFeedItem", ParentType, ContextType>;
  unfriended?: SubscriptionResolver<Maybe<Array<ResolversTypes['User']>>, "unfriended", ParentType, ContextType>;
  userPrivacyUpdated?: SubscriptionResolver<Maybe<ResolversTypes['User']>, "userPrivacyUpdated", ParentType, ContextType>;
};

export type TipResolvers<ContextType = Context, ParentType extends ResolversParentTypes['Tip'] = ResolversParentTypes['Tip']> = {
  amount?: Resolver<Maybe<ResolversTypes['Float']>, ParentType, ContextType>;
  class?: Resolver<Maybe<ResolversTypes['Class']>, ParentType, ContextType>;
  comment?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  createdTime?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  instructor?: Resolver<Maybe<ResolversTypes['Instructor']>, ParentType, ContextType>;
  user?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType>;
};

export type TipsFeedResolvers<ContextType = Context, ParentType extends ResolversParentTypes['TipsFeed'] = ResolversParentTypes['TipsFeed']> = {
  amountTotal?: Resolver<Maybe<ResolversTypes['Float']>, ParentType, ContextType>;
  tips?: Resolver<Maybe<Array<ResolversTypes['Tip']>>, ParentType, ContextType>;
  total?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
};

export type UserResolvers<ContextType = Context, ParentType extends ResolversParentTypes['User'] = ResolversParentTypes['User']> = {
  canDirectMessage?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  dependents?: Resolver<Maybe<Array<ResolversTypes['User']>>, ParentType, ContextType>;
  directMessageBlockedBy?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType>;
  directMessageReportedBy?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType>;
  email?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  favoriteGyms?: Resolver<Maybe<Array<ResolversTypes['Gym2']>>, ParentType, ContextType>;
  fbid?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  firstname?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  friendRequest?: Resolver<Maybe<ResolversTypes['FriendRequestRecord']>, ParentType, ContextType>;
  friends?: Resolver<Maybe<Array<ResolversTypes['User']>>, ParentType, ContextType>;
  hasBillingAccount?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  hasInstructorSubscription?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType, RequireFields<UserHasInstructorSubscriptionArgs, 'instructorId'>>;
  hasTrialedPreviously?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  instructor?: Resolver<Maybe<ResolversTypes['Instructor']>, ParentType, ContextType>;
  instructorSubscriptions?: Resolver<Maybe<Array<ResolversTypes['InstructorSubscription']>>, ParentType, ContextType>;
  isAnonymous?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  isEmployee?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  isFriend?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  isPrivate?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  lastname?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  legacyPlanSize?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  location?: Resolver<Maybe<ResolversTypes['UserLocation']>, ParentType, ContextType>;
  parent?: Resolver<Maybe<ResolversTypes['User']>, ParentType, ContextType>;
  paymentMethods?: Resolver<Maybe<Array<ResolversTypes['PaymentMethod']>>, ParentType, ContextType>;
  paymentStatus?: Resolver<Maybe<ResolversTypes['PaymentStatus']>, ParentType, ContextType>;
  phoneNumber?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  photo?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  quickPicks?: Resolver<Maybe<Array<ResolversTypes['Activity']>>, ParentType, ContextType>;
  receivedBuddyPasses?: Resolver<Maybe<Array<ResolversTypes['BuddyPass']>>, ParentType, ContextType>;
  registeredTime?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  remainingBuddyPassCount?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  subscribedTime?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType, RequireFields<UserSubscribedTimeArgs, 'instructorId'>>;
  subscription?: Resolver<Maybe<ResolversTypes['MemberSubscription']>, ParentType, ContextType>;
  totalCheckins?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
};

export type UserLocationResolvers<ContextType = Context, ParentType extends ResolversParentTypes['UserLocation'] = ResolversParentTypes['UserLocation']> = {
  city?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  state?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type UsersFeedResolvers<ContextType = Context, ParentType extends ResolversParentTypes['UsersFeed'] = ResolversParentTypes['UsersFeed']> = {
  total?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  users?: Resolver<Maybe<Array<ResolversTypes['User']>>, ParentType, ContextType>;
};

export type Resolvers<ContextType = Context> = {
  AccessFlag?: AccessFlagResolvers<ContextType>;
  Activity?: ActivityResolvers<ContextType>;
  Amenity?: AmenityResolvers<ContextType>;
  AuthPayload?: AuthPayloadResolvers<ContextType>;
  BuddyPass?: BuddyPassResolvers<ContextType>;
  BusinessHours?: BusinessHoursResolvers<ContextType>;
  Checkin?: CheckinResolvers<ContextType>;
  CheckinsFeed?: CheckinsFeedResolvers<ContextType>;
  City?: CityResolvers<ContextType>;
  Class?: ClassResolvers<ContextType>;
  ClassBooking?: ClassBookingResolvers<ContextType>;
  ClassComment?: ClassCommentResolvers<ContextType>;
  ClassDetail?: ClassDetailResolvers<ContextType>;
  ClassImage?: ClassImageResolvers<ContextType>;
  ClassNoShowsFeed?: ClassNoShowsFeedResolvers<ContextType>;
  ClassReview?: ClassReviewResolvers<ContextType>;
  ClassReviewsFeed?: ClassReviewsFeedResolvers<ContextType>;
  ClassSchedule?: ClassScheduleResolvers<ContextType>;
  ClassScheduledAttendeesFeed?: ClassScheduledAttendeesFeedResolvers<ContextType>;
  ClassUpdateNote?: ClassUpdateNoteResolvers<ContextType>;
  ClassVideo?: ClassVideoResolvers<ContextType>;
  ClassView?: ClassViewResolvers<ContextType>;
  ClassViewer?: ClassViewerResolvers<ContextType>;
  ClassViewersFeed?: ClassViewersFeedResolvers<ContextType>;
  ClassesFeed?: ClassesFeedResolvers<ContextType>;
  DirectMessageConversation?: DirectMessageConversationResolvers<ContextType>;
  DirectMessageConversationsFeed?: DirectMessageConversationsFeedResolvers<ContextType>;
  DirectMessageRecord?: DirectMessageRecordResolvers<ContextType>;
  DirectMessagesFeed?: DirectMessagesFeedResolvers<ContextType>;
  DropInPrice?: DropInPriceResolvers<ContextType>;
  DropInProduct?: DropInProductResolvers<ContextType>;
  FeedFeed?: FeedFeedResolvers<ContextType>;
  FeedItem?: FeedItemResolvers<ContextType>;
  FeedItemComment?: FeedItemCommentResolvers<ContextType>;
  FriendAttendance?: FriendAttendanceResolvers<ContextType>;
  FriendRequestRecord?: FriendRequestRecordResolvers<ContextType>;
  GooglePlace?: GooglePlaceResolvers<ContextType>;
  Group?: GroupResolvers<ContextType>;
  Gym?: GymResolvers<ContextType>;
  Gym2?: Gym2Resolvers<ContextType>;
  GymReview?: GymReviewResolvers<ContextType>;
  GymReviewsFeed?: GymReviewsFeedResolvers<ContextType>;
  GymVisitorsFeed?: GymVisitorsFeedResolvers<ContextType>;
  GymsFeed?: GymsFeedResolvers<ContextType>;
  HighFive?: HighFiveResolvers<ContextType>;
  HoursRange?: HoursRangeResolvers<ContextType>;
  Instructor?: InstructorResolvers<ContextType>;
  InstructorClassSettings?: InstructorClassSettingsResolvers<ContextType>;
  InstructorDirectMessageSettings?: InstructorDirectMessageSettingsResolvers<ContextType>;
  InstructorFavorite?: InstructorFavoriteResolvers<ContextType>;
  InstructorProduct?: InstructorProductResolvers<ContextType>;
  InstructorSubscription?: InstructorSubscriptionResolvers<ContextType>;
  InstructorSubscriptionsFeed?: InstructorSubscriptionsFeedResolvers<ContextType>;
  InstructorSuggestion?: InstructorSuggestionResolvers<ContextType>;
  InstructorsFeed?: InstructorsFeedResolvers<ContextType>;
  MemberSubscription?: MemberSubscriptionResolvers<ContextType>;
  Mood?: MoodResolvers<ContextType>;
  Mutation?: MutationResolvers<ContextType>;
  Notification?: NotificationResolvers<ContextType>;
  NotificationsFeed?: NotificationsFeedResolvers<ContextType>;
  PaymentMethod?: PaymentMethodResolvers<ContextType>;
  PayoutAccountLink?: PayoutAccountLinkResolvers<ContextType>;
  PurchaseClassAsGuestPayload?: PurchaseClassAsGuestPayloadResolvers<ContextType>;
  Query?: QueryResolvers<ContextType>;
  RepeatRule?: RepeatRuleResolvers<ContextType>;
  ReviewReminder?: ReviewReminderResolvers<ContextType>;
  ScheduledAttendee?: ScheduledAttendeeResolvers<ContextType>;
  SendDirectMessageToClassPayload?: SendDirectMessageToClassPayloadResolvers<ContextType>;
  SetVideoViewStatusPayload?: SetVideoViewStatusPayloadResolvers<ContextType>;
  Share?: ShareResolvers<ContextType>;
  Subscription?: SubscriptionResolvers<ContextType>;
  Tip?: TipResolvers<ContextType>;
  TipsFeed?: TipsFeedResolvers<ContextType>;
  User?: UserResolvers<ContextType>;
  UserLocation?: UserLocationResolvers<ContextType>;
  UsersFeed?: UsersFeedResolvers<ContextType>;
};

