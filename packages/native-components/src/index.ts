/**
 * All exports of the package. The app doesn't import this file, because its first screen would then load all
 * modules.
 */

export { PERMISSIONS } from "@quorvale/device";
export { useWidth } from "@quorvale/hooks";
export { assets } from "./assets";
export { ActionButton } from "./components/actionButton";
export { ActivityDetails } from "./components/activityDetails";
export { ActivityPicker } from "./components/activityPicker";
export { Alert } from "./components/alert";
export { Apollo } from "./components/apollo";
export { Subscriber } from "./components/audienceRow";
export { Avatar } from "./components/avatar";
export { BackButton } from "./components/backButton";
export { Banner } from "./components/banner";
export { BookButton } from "./components/bookButton";
export { BookEventConfirmation } from "./components/bookButton/bookEventConfirmation";
export { BookEventNoAuth } from "./components/bookButton/bookEventNoAuth";
export { BuddyPassBanner } from "./components/buddyPassBanner";
export { Button } from "./components/button";
export { CapturePhoto } from "./components/capturePhoto";
export { Checkin } from "./components/checkin";
export { ChoiceChips } from "./components/choiceChips";
export { ClassCard } from "./components/classCard";
export { Comments, InstructorTipPopupContext } from "./components/classChat";
export { ClassDetailCard } from "./components/classDetailCard";
export { ClassInstanceCard } from "./components/classInstanceCard";
export { ClassReviewDetailItem } from "./components/classReviewDetailItem";
export { CloseButton } from "./components/closeButton";
export { Confirm } from "./components/confirm";
export { ContactImage } from "./components/contactImage";
export { ContainedButton } from "./components/containedButton";
export { Dynamite } from "./components/dynamite";
export { ErrorBoundary } from "./components/errorBoundary";
export { ErrorFallback } from "./components/errorFallback";
export { Feed } from "./components/feed";
export { Comment, FeedItem, PhotoModal } from "./components/feedItem";
export { Field } from "./components/field";
export {
  addInstructorToFavoritesMutation,
  FollowButton,
  removeInstructorFromFavoritesMutation,
} from "./components/followButton";
export { Friend } from "./components/friend";
export { FriendButton } from "./components/friendButton";
export { Friends, type PeopleListEntry } from "./components/friends";
export { GeoLocation } from "./components/geoLocation";
export { GymCard } from "./components/gymCard";
export { GymItem } from "./components/gymItem";
export { GymLocation } from "./components/gymLocation";
export { Header } from "./components/header";
export { Icon, type IconName } from "./components/icon";
export { IconButton } from "./components/iconButton";
export { InfoScreen } from "./components/infoScreen";
export { InstructorCard } from "./components/instructorCard";
export { InstructorsSidePanel } from "./components/instructorsSidePanel";
export { LeaveReviewModal } from "./components/leaveReviewModal";
export { LeaveReviewModalProvider } from "./components/leaveReviewModal/LeaveReviewModalProvider";
export { ListItem } from "./components/listItem";
export { LiveStreamTimer } from "./components/liveStreamTimer";
export { LoadingBox } from "./components/loadingBox";
export { LoadingIndicator } from "./components/loadingIndicator";
export { Modal } from "./components/modal";
export { getModalHeight, MultiStepModal } from "./components/multiStepModal";
export { NotFound } from "./components/notFound";
export { OpenClosedMessage } from "./components/openClosedMessage";
export { OutlinedButton } from "./components/outlinedButton";
export { Overlay } from "./components/overlay";
export { PaymentMethodSelection } from "./components/paymentMethodSelection";
export { PeopleListLoader } from "./components/peopleListLoader";
export { Picture, type PictureSource } from "./components/picture";
export { ProfileButton } from "./components/profileButton";
export { RatingText } from "./components/ratingText";
export { ReviewStars } from "./components/reviewStars";
export { ScrollDownView } from "./components/scrollDownView";
export { Search } from "./components/search";
export { SectionHeader } from "./components/sectionHeader";
export { SubscribeButton } from "./components/subscribeButton";
export { SystemTheme } from "./components/systemTheme";
export { TabBar } from "./components/tabBar";
export { Tabs } from "./components/tabs";
export { Text } from "./components/text";
export { TextButton } from "./components/textButton";
export { TextInput } from "./components/textInput";
export { Touchable } from "./components/touchable";
export { UploadUserPhoto } from "./components/uploadUserPhoto";
export { Review, StarRating } from "./components/venueReviewItem";
export { REFERRED_INSTRUCTOR_KEY, VIP_PLANS } from "./constants";
export { AlertContext, AlertProvider } from "./context/alert";
export { LeaveReviewModalContext, ROUTING_TYPES } from "./context/leaveReviewModal";
export {
  PaymentMethodSelectionContext,
  PaymentMethodSelectionProvider,
  useCloseUnlessPaying,
  usePaymentMethodSelection,
} from "./context/paymentMethodSelection";
export * from "./graphql";
export { accessFlagsQuery, useAccessFlags } from "./hooks/useAccessFlags";
export { useDeepLinking } from "./hooks/useDeepLinking";
export { useDeviceOrientation } from "./hooks/useDeviceOrientation";
export { useExclusiveAction } from "./hooks/useExclusiveAction";
export { usePermissions } from "./hooks/usePermissions";
export { withTheme } from "./hooks/withTheme";
export * from "./layouts";
export { ClassForm } from "./layouts/classTemplateForm";
export { SearchResults as ExploreSearch } from "./layouts/explore/searchResults";
export { SkillLevelPicker } from "./layouts/skillLevelPicker";
export * from "./reduxStore";
export * from "./routes";
export { durezRefcode } from "./utilities/codes";
export { generateComponent, type Loadable, loadable, wrapComponent } from "./utilities/components";
export {
  generateCopy,
  generateOpenRetakePhotoOptions,
  generateOpenTakePhotoOptions,
  generateOpenURL,
  getContacts,
} from "./utilities/device";
export { gothamRoundedBold, gothamRoundedBook, gothamRoundedMedium, useFonts } from "./utilities/fonts";
export {
  generate as generateFunction,
  generateFunctions,
  generateHandleCompleted,
  generateNoReturn,
} from "./utilities/handlers";
export * from "./utilities/navigation";
export { getPeople } from "./utilities/people";
export { DEEP_LINK_ROUTES, SCREEN_PADDING } from "./utilities/platform";
export { parseRecord } from "./utilities/records";
export { bottomPadding, topPadding } from "./utilities/safeArea";
export {
  createStylesheets,
  fromTemplate,
  getThemeColor,
  getThemeKey,
  getThemeStyles,
  getThemeValue,
  type ResolvedTheme,
  THEME_VALUES,
  THEMES,
  type Theme,
} from "./utilities/theme";
export { getTimeRange } from "./utilities/times";
export { utils } from "./utilities/utils";
export { getZIndex } from "./utilities/zIndexes";
