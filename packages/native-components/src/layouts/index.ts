import type { ScreenProps } from "../routes";
import { loadableScreen } from "../utilities/components";

/** The library's screens. The code of each loads separately. */
export const AddFriends = loadableScreen(() => import("./addFriends").then((m) => m.AddFriends));
export const BuddyPasses = loadableScreen(() => import("./buddyPasses").then((m) => m.BuddyPasses));
export const ClassAttendees = loadableScreen(() => import("./classPeople").then((m) => m.ClassAttendees));
export const ClassDirectMessage = loadableScreen(() =>
  import("./classDirectMessage").then((m) => m.ClassDirectMessage),
);
export const ClassSettings = loadableScreen(() => import("./classSettings").then((m) => m.ClassSettings));
export const ClassViewers = loadableScreen(() => import("./classPeople").then((m) => m.ClassViewers));
export const ContactUs = loadableScreen(() => import("./contactUs").then((m) => m.ContactUs));
export const CreateClass = loadableScreen(() => import("./createClass").then((m) => m.CreateClass));
export const CreateClassActivity = loadableScreen(() =>
  import("./createClass").then((m) => m.CreateClassActivity),
);
export const CreateClassSchedule = loadableScreen(() =>
  import("./createClassSchedule").then((m) => m.CreateClassSchedule),
);
export const CreateClassScheduleCapacity = loadableScreen<ScreenProps<"CreateClassScheduleCapacity">>(() =>
  import("./capacityPicker").then((m) => m.CapacityPicker),
);
export const CreateClassScheduleLive = loadableScreen(() =>
  import("./formatPicker").then((m) => m.CreateClassScheduleLive),
);
export const CreateClassScheduleLocation = loadableScreen(() =>
  import("./locationPicker").then((m) => m.CreateClassScheduleLocation),
);
export const CreateClassSchedulePickDetail = loadableScreen(() =>
  import("./pickClassDetail").then((m) => m.CreateClassSchedulePickDetail),
);
export const CreateClassScheduleRecurring = loadableScreen(() =>
  import("./repeatRules").then((m) => m.CreateClassScheduleRecurring),
);
export const CreateClassScheduleRecurringNew = loadableScreen(() =>
  import("./repeatRules").then((m) => m.CreateClassScheduleRecurringNew),
);
export const CreateClassScheduleSkillLevel = loadableScreen<ScreenProps<"CreateClassScheduleSkillLevel">>(
  () => import("./skillLevelPicker").then((m) => m.ClassScheduleSkillLevel),
);
export const CreateClassSkillLevel = loadableScreen(() =>
  import("./skillLevelPicker").then((m) => m.CreateClassSkillLevel),
);
export const CreatePayoutAccount = loadableScreen(() =>
  import("./payoutAccount").then((m) => m.CreatePayoutAccount),
);
export const DirectMessage = loadableScreen(() => import("./directMessage").then((m) => m.DirectMessage));
export const DirectMessageSettings = loadableScreen(() =>
  import("./directMessageSettings").then((m) => m.DirectMessageSettings),
);
export const DirectMessages = loadableScreen(() => import("./directMessages").then((m) => m.DirectMessages));
export const EditInstructorActivities = loadableScreen(() =>
  import("./editInstructorActivities").then((m) => m.EditInstructorActivities),
);
export const EditInstructorBio = loadableScreen(() =>
  import("./editInstructorTexts").then((m) => m.EditInstructorBio),
);
export const EditInstructorInstagram = loadableScreen(() =>
  import("./editInstructorTexts").then((m) => m.EditInstructorInstagram),
);
export const EditUserLocation = loadableScreen(() =>
  import("./editUserLocation").then((m) => m.EditUserLocation),
);
export const EditUserName = loadableScreen(() => import("./editUserName").then((m) => m.EditUserName));
export const EditUserProfile = loadableScreen(() =>
  import("./editUserProfile").then((m) => m.EditUserProfile),
);
export const EventProfile = loadableScreen(() => import("./eventProfile").then((m) => m.EventProfile));
export const EventProfileReviews = loadableScreen(() =>
  import("./eventProfileReviews").then((m) => m.EventProfileReviews),
);
export const Events = loadableScreen(() => import("./events").then((m) => m.Events));
/**
 * Explore is loaded when the app starts, because it is the first screen that most users see. It also brings
 * the components that the other screens share.
 */
export { Explore } from "./explore";
export const FeedDetails = loadableScreen(() => import("./feedDetails").then((m) => m.FeedDetails));
export const FeedTab = loadableScreen(() => import("./feed").then((m) => m.FeedTab));
export const FriendsOfFriend = loadableScreen(() =>
  import("./friendsOfFriend").then((m) => m.FriendsOfFriend),
);
export const GenerateStreamKey = loadableScreen(() =>
  import("./generateStreamKey").then((m) => m.GenerateStreamKey),
);
export const InstructorClasses = loadableScreen(() =>
  import("./instructorClasses").then((m) => m.InstructorClasses),
);
export const InstructorEditProfile = loadableScreen(() =>
  import("./instructorEditProfile").then((m) => m.InstructorEditProfile),
);
export const InstructorDashboard = loadableScreen(() =>
  import("./instructorDashboard").then((m) => m.InstructorDashboard),
);
export const InstructorEventProfile = loadableScreen(() =>
  import("./instructorEventProfile").then((m) => m.InstructorEventProfile),
);
export const InstructorEventPublicSettings = loadableScreen(() =>
  import("./instructorEventPublicSettings").then((m) => m.InstructorEventPublicSettings),
);
export const InstructorFollowers = loadableScreen(() =>
  import("./instructorFollowers").then((m) => m.InstructorFollowers),
);
export const InstructorLeaveReview = loadableScreen(() =>
  import("./leaveReview").then((m) => m.InstructorLeaveReview),
);
export const InstructorLiveStreamCompleted = loadableScreen(() =>
  import("./instructorLiveStreamCompleted").then((m) => m.InstructorLiveStreamCompleted),
);
export const InstructorMyVideos = loadableScreen(() =>
  import("./instructorMyVideos").then((m) => m.InstructorMyVideos),
);
export const InstructorProfile = loadableScreen(() =>
  import("./instructorProfile").then((m) => m.InstructorProfile),
);
export const InstructorProfileSchedule = loadableScreen(() =>
  import("./instructorProfileSchedule").then((m) => m.InstructorProfileSchedule),
);
export const InstructorRecentClasses = loadableScreen(() =>
  import("./instructorRecentClasses").then((m) => m.InstructorRecentClasses),
);
export const InstructorReferrals = loadableScreen(() =>
  import("./instructorReferrals").then((m) => m.InstructorReferrals),
);
export const InstructorReviews = loadableScreen(() =>
  import("./instructorReviews").then((m) => m.InstructorReviews),
);
export const InstructorSchedule = loadableScreen(() =>
  import("./instructorSchedule").then((m) => m.InstructorSchedule),
);
export const InstructorSettings = loadableScreen(() =>
  import("./instructorSettings").then((m) => m.InstructorSettings),
);
export const InstructorSubscriptionSettings = loadableScreen(() =>
  import("./instructorSubscriptionSettings").then((m) => m.InstructorSubscriptionSettings),
);
export const InstructorSubscribers = loadableScreen(() =>
  import("./instructorSubscribers").then((m) => m.InstructorSubscribers),
);
export const InstructorTip = loadableScreen<ScreenProps<"InstructorTip">>(() =>
  import("../components/instructorTip").then((m) => m.InstructorTip),
);
export const InstructorUploadVideo = loadableScreen(() =>
  import("./instructorUploadVideo").then((m) => m.InstructorUploadVideo),
);
export const InstructorUploadVideoActivity = loadableScreen(() =>
  import("./instructorUploadVideo").then((m) => m.InstructorUploadVideoActivity),
);
export const InstructorUploadVideoSkillLevel = loadableScreen(() =>
  import("./instructorUploadVideo").then((m) => m.InstructorUploadVideoSkillLevel),
);
export const InstructorUserProfile = loadableScreen(() =>
  import("./instructorUserProfile").then((m) => m.InstructorUserProfile),
);
export const Landing = loadableScreen(() => import("./landing").then((m) => m.Landing));
export const Instructors = loadableScreen(() => import("./instructors").then((m) => m.Instructors));
export const Login = loadableScreen(() => import("./login").then((m) => m.Login));
export const ManageQuickPicks = loadableScreen(() =>
  import("./manageQuickPicks").then((m) => m.ManageQuickPicks),
);
export const ManageSubscription = loadableScreen(() =>
  import("./manageSubscription").then((m) => m.ManageSubscription),
);
export const ManageSubscriptions = loadableScreen(() =>
  import("./manageSubscriptions").then((m) => m.ManageSubscriptions),
);
export const MonthlyTips = loadableScreen(() => import("./monthlyTips").then((m) => m.MonthlyTips));
export const MySchedule = loadableScreen(() => import("./mySchedule").then((m) => m.MySchedule));
export const MySubscriptions = loadableScreen(() =>
  import("./mySubscriptions").then((m) => m.MySubscriptions),
);
export const Notifications = loadableScreen(() => import("./notifications").then((m) => m.Notifications));
export const PrivacySettings = loadableScreen(() =>
  import("./privacySettings").then((m) => m.PrivacySettings),
);
export const ProxyLogin = loadableScreen(() => import("./proxyLogin").then((m) => m.ProxyLogin));
export const SendBuddyPassToContact = loadableScreen(() =>
  import("./sendBuddyPassToContact").then((m) => m.SendBuddyPassToContact),
);
export const Settings = loadableScreen(() => import("./settings").then((m) => m.Settings));
export const Signup = loadableScreen(() => import("./signup").then((m) => m.Signup));
export const StripeConnectRefresh = loadableScreen(() =>
  import("./stripeConnect").then((m) => m.StripeConnectRefresh),
);
export const StripeConnectReturn = loadableScreen(() =>
  import("./stripeConnect").then((m) => m.StripeConnectReturn),
);
export const SubscribeToInstructor = loadableScreen(() =>
  import("./subscribeToInstructor").then((m) => m.SubscribeToInstructor),
);
export const Subscription = loadableScreen(() => import("./subscription").then((m) => m.Subscription));
export const SubscriptionInstructor = loadableScreen(() =>
  import("./subscriptionInstructor").then((m) => m.SubscriptionInstructor),
);
export const Subscriptions = loadableScreen(() => import("./subscriptions").then((m) => m.Subscriptions));
export const SuggestInstructor = loadableScreen(() =>
  import("./suggestInstructor").then((m) => m.SuggestInstructor),
);
export const TesvaraVenuePass = loadableScreen(() =>
  import("./tesvaraVenuePass").then((m) => m.TesvaraVenuePass),
);
export const ThemeSettings = loadableScreen(() => import("./themeSettings").then((m) => m.ThemeSettings));
export const UpdateClass = loadableScreen(() => import("./updateClass").then((m) => m.UpdateClass));
export const UpdateClassSchedule = loadableScreen(() =>
  import("./updateClassSchedule").then((m) => m.UpdateClassSchedule),
);
export const UpdateClassScheduleCapacity = loadableScreen<ScreenProps<"UpdateClassScheduleCapacity">>(() =>
  import("./capacityPicker").then((m) => m.CapacityPicker),
);
export const UpdateClassScheduleSkillLevel = loadableScreen<ScreenProps<"UpdateClassScheduleSkillLevel">>(
  () => import("./skillLevelPicker").then((m) => m.ClassScheduleSkillLevel),
);
export const UpdatePayoutAccount = loadableScreen(() =>
  import("./payoutAccount").then((m) => m.UpdatePayoutAccount),
);
export const UserProfile = loadableScreen(() => import("./userProfile").then((m) => m.UserProfile));
export const VenueLeaveReview = loadableScreen(() => import("./leaveReview").then((m) => m.VenueLeaveReview));
export const VenueProfile = loadableScreen(() => import("./venueProfile").then((m) => m.VenueProfile));
export const VenueReviews = loadableScreen(() => import("./venueReviews").then((m) => m.VenueReviews));
export const VenueSchedule = loadableScreen(() => import("./venueSchedule").then((m) => m.VenueSchedule));
export const VenueVisitors = loadableScreen(() => import("./venueVisitors").then((m) => m.VenueVisitors));
export const Venues = loadableScreen(() => import("./venues").then((m) => m.Venues));
