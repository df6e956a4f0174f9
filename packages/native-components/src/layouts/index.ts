import type { ScreenProps } from "../routes";
import { loadable } from "../utilities/components";

/** The library's screens. Each of them loads its code when it first opens. */
export const AddFriends = loadable(() => import("./addFriends").then((m) => m.AddFriends));
export const BuddyPasses = loadable(() => import("./buddyPasses").then((m) => m.BuddyPasses));
export const ClassAttendees = loadable(() => import("./classPeople").then((m) => m.ClassAttendees));
export const ClassDirectMessage = loadable(() =>
  import("./classDirectMessage").then((m) => m.ClassDirectMessage),
);
export const ClassSettings = loadable(() => import("./classSettings").then((m) => m.ClassSettings));
export const ClassViewers = loadable(() => import("./classPeople").then((m) => m.ClassViewers));
export const ContactUs = loadable(() => import("./contactUs").then((m) => m.ContactUs));
export const CreateClass = loadable(() => import("./createClass").then((m) => m.CreateClass));
export const CreateClassActivity = loadable(() => import("./createClass").then((m) => m.CreateClassActivity));
export const CreateClassSchedule = loadable(() =>
  import("./createClassSchedule").then((m) => m.CreateClassSchedule),
);
export const CreateClassScheduleCapacity = loadable<ScreenProps<"CreateClassScheduleCapacity">>(() =>
  import("./capacityPicker").then((m) => m.CapacityPicker),
);
export const CreateClassScheduleLive = loadable(() =>
  import("./formatPicker").then((m) => m.CreateClassScheduleLive),
);
export const CreateClassScheduleLocation = loadable(() =>
  import("./locationPicker").then((m) => m.CreateClassScheduleLocation),
);
export const CreateClassSchedulePickDetail = loadable(() =>
  import("./pickClassDetail").then((m) => m.CreateClassSchedulePickDetail),
);
export const CreateClassScheduleRecurring = loadable(() =>
  import("./repeatRules").then((m) => m.CreateClassScheduleRecurring),
);
export const CreateClassScheduleRecurringNew = loadable(() =>
  import("./repeatRules").then((m) => m.CreateClassScheduleRecurringNew),
);
export const CreateClassScheduleSkillLevel = loadable<ScreenProps<"CreateClassScheduleSkillLevel">>(() =>
  import("./skillLevelPicker").then((m) => m.ClassScheduleSkillLevel),
);
export const CreateClassSkillLevel = loadable(() =>
  import("./skillLevelPicker").then((m) => m.CreateClassSkillLevel),
);
export const CreatePayoutAccount = loadable(() =>
  import("./payoutAccount").then((m) => m.CreatePayoutAccount),
);
export const DirectMessage = loadable(() => import("./directMessage").then((m) => m.DirectMessage));
export const DirectMessageSettings = loadable(() =>
  import("./directMessageSettings").then((m) => m.DirectMessageSettings),
);
export const DirectMessages = loadable(() => import("./directMessages").then((m) => m.DirectMessages));
export const EditInstructorActivities = loadable(() =>
  import("./editInstructorActivities").then((m) => m.EditInstructorActivities),
);
export const EditInstructorBio = loadable(() =>
  import("./editInstructorTexts").then((m) => m.EditInstructorBio),
);
export const EditInstructorInstagram = loadable(() =>
  import("./editInstructorTexts").then((m) => m.EditInstructorInstagram),
);
export const EditUserLocation = loadable(() => import("./editUserLocation").then((m) => m.EditUserLocation));
export const EditUserName = loadable(() => import("./editUserName").then((m) => m.EditUserName));
export const EditUserProfile = loadable(() => import("./editUserProfile").then((m) => m.EditUserProfile));
export const EventProfile = loadable(() => import("./eventProfile").then((m) => m.EventProfile));
export const EventProfileReviews = loadable(() =>
  import("./eventProfileReviews").then((m) => m.EventProfileReviews),
);
export const Events = loadable(() => import("./events").then((m) => m.Events));
/**
 * Explore is loaded when the app starts, because it is the first screen that most users see. It also brings
 * the components that the other screens share.
 */
export { Explore } from "./explore";
export const FeedDetails = loadable(() => import("./feedDetails").then((m) => m.FeedDetails));
export const FeedTab = loadable(() => import("./feed").then((m) => m.FeedTab));
export const FriendsOfFriend = loadable(() => import("./friendsOfFriend").then((m) => m.FriendsOfFriend));
export const GenerateStreamKey = loadable(() =>
  import("./generateStreamKey").then((m) => m.GenerateStreamKey),
);
export const InstructorClasses = loadable(() =>
  import("./instructorClasses").then((m) => m.InstructorClasses),
);
export const InstructorEditProfile = loadable(() =>
  import("./instructorEditProfile").then((m) => m.InstructorEditProfile),
);
export const InstructorDashboard = loadable(() =>
  import("./instructorDashboard").then((m) => m.InstructorDashboard),
);
export const InstructorEventProfile = loadable(() =>
  import("./instructorEventProfile").then((m) => m.InstructorEventProfile),
);
export const InstructorEventPublicSettings = loadable(() =>
  import("./instructorEventPublicSettings").then((m) => m.InstructorEventPublicSettings),
);
export const InstructorFollowers = loadable(() =>
  import("./instructorFollowers").then((m) => m.InstructorFollowers),
);
export const InstructorLeaveReview = loadable(() =>
  import("./leaveReview").then((m) => m.InstructorLeaveReview),
);
export const InstructorLiveStreamCompleted = loadable(() =>
  import("./instructorLiveStreamCompleted").then((m) => m.InstructorLiveStreamCompleted),
);
export const InstructorMyVideos = loadable(() =>
  import("./instructorMyVideos").then((m) => m.InstructorMyVideos),
);
export const InstructorProfile = loadable(() =>
  import("./instructorProfile").then((m) => m.InstructorProfile),
);
export const InstructorProfileSchedule = loadable(() =>
  import("./instructorProfileSchedule").then((m) => m.InstructorProfileSchedule),
);
export const InstructorRecentClasses = loadable(() =>
  import("./instructorRecentClasses").then((m) => m.InstructorRecentClasses),
);
export const InstructorReferrals = loadable(() =>
  import("./instructorReferrals").then((m) => m.InstructorReferrals),
);
export const InstructorReviews = loadable(() =>
  import("./instructorReviews").then((m) => m.InstructorReviews),
);
export const InstructorSchedule = loadable(() =>
  import("./instructorSchedule").then((m) => m.InstructorSchedule),
);
export const InstructorSettings = loadable(() =>
  import("./instructorSettings").then((m) => m.InstructorSettings),
);
export const InstructorSubscriptionSettings = loadable(() =>
  import("./instructorSubscriptionSettings").then((m) => m.InstructorSubscriptionSettings),
);
export const InstructorSubscribers = loadable(() =>
  import("./instructorSubscribers").then((m) => m.InstructorSubscribers),
);
export const InstructorTip = loadable<ScreenProps<"InstructorTip">>(() =>
  import("./instructorTip").then((m) => m.InstructorTip),
);
export const InstructorUploadVideo = loadable(() =>
  import("./instructorUploadVideo").then((m) => m.InstructorUploadVideo),
);
export const InstructorUploadVideoActivity = loadable(() =>
  import("./instructorUploadVideo").then((m) => m.InstructorUploadVideoActivity),
);
export const InstructorUploadVideoSkillLevel = loadable(() =>
  import("./instructorUploadVideo").then((m) => m.InstructorUploadVideoSkillLevel),
);
export const InstructorUserProfile = loadable(() =>
  import("./instructorUserProfile").then((m) => m.InstructorUserProfile),
);
export const Landing = loadable(() => import("./landing").then((m) => m.Landing));
export const Instructors = loadable(() => import("./instructors").then((m) => m.Instructors));
export const Login = loadable(() => import("./login").then((m) => m.Login));
export const ManageQuickPicks = loadable(() => import("./manageQuickPicks").then((m) => m.ManageQuickPicks));
export const ManageSubscription = loadable(() =>
  import("./manageSubscription").then((m) => m.ManageSubscription),
);
export const ManageSubscriptions = loadable(() =>
  import("./manageSubscriptions").then((m) => m.ManageSubscriptions),
);
export const MonthlyTips = loadable(() => import("./monthlyTips").then((m) => m.MonthlyTips));
export const MySchedule = loadable(() => import("./mySchedule").then((m) => m.MySchedule));
export const MySubscriptions = loadable(() => import("./mySubscriptions").then((m) => m.MySubscriptions));
export const Notifications = loadable(() => import("./notifications").then((m) => m.Notifications));
export const PrivacySettings = loadable(() => import("./privacySettings").then((m) => m.PrivacySettings));
export const ProxyLogin = loadable(() => import("./proxyLogin").then((m) => m.ProxyLogin));
export const SendBuddyPassToContact = loadable(() =>
  import("./sendBuddyPassToContact").then((m) => m.SendBuddyPassToContact),
);
export const Settings = loadable(() => import("./settings").then((m) => m.Settings));
export const Signup = loadable(() => import("./signup").then((m) => m.Signup));
export const StripeConnectRefresh = loadable(() =>
  import("./stripeConnect").then((m) => m.StripeConnectRefresh),
);
export const StripeConnectReturn = loadable(() =>
  import("./stripeConnect").then((m) => m.StripeConnectReturn),
);
export const SubscribeToInstructor = loadable(() =>
  import("./subscribeToInstructor").then((m) => m.SubscribeToInstructor),
);
export const Subscription = loadable(() => import("./subscription").then((m) => m.Subscription));
export const SubscriptionInstructor = loadable(() =>
  import("./subscriptionInstructor").then((m) => m.SubscriptionInstructor),
);
export const Subscriptions = loadable(() => import("./subscriptions").then((m) => m.Subscriptions));
export const SuggestInstructor = loadable(() =>
  import("./suggestInstructor").then((m) => m.SuggestInstructor),
);
export const TesvaraVenuePass = loadable(() => import("./tesvaraVenuePass").then((m) => m.TesvaraVenuePass));
export const ThemeSettings = loadable(() => import("./themeSettings").then((m) => m.ThemeSettings));
export const UpdateClass = loadable(() => import("./updateClass").then((m) => m.UpdateClass));
export const UpdateClassSchedule = loadable(() =>
  import("./updateClassSchedule").then((m) => m.UpdateClassSchedule),
);
export const UpdateClassScheduleCapacity = loadable<ScreenProps<"UpdateClassScheduleCapacity">>(() =>
  import("./capacityPicker").then((m) => m.CapacityPicker),
);
export const UpdateClassScheduleSkillLevel = loadable<ScreenProps<"UpdateClassScheduleSkillLevel">>(() =>
  import("./skillLevelPicker").then((m) => m.ClassScheduleSkillLevel),
);
export const UpdatePayoutAccount = loadable(() =>
  import("./payoutAccount").then((m) => m.UpdatePayoutAccount),
);
export const UserProfile = loadable(() => import("./userProfile").then((m) => m.UserProfile));
export const VenueLeaveReview = loadable(() => import("./leaveReview").then((m) => m.VenueLeaveReview));
export const VenueProfile = loadable(() => import("./venueProfile").then((m) => m.VenueProfile));
export const VenueReviews = loadable(() => import("./venueReviews").then((m) => m.VenueReviews));
export const VenueSchedule = loadable(() => import("./venueSchedule").then((m) => m.VenueSchedule));
export const VenueVisitors = loadable(() => import("./venueVisitors").then((m) => m.VenueVisitors));
export const Venues = loadable(() => import("./venues").then((m) => m.Venues));
