/** What the app takes from the library. */

export { assets } from "./assets";
export { ActionButton } from "./components/actionButton";
export { Alert } from "./components/alert";
export { Apollo } from "./components/apollo";
export { Avatar } from "./components/avatar";
export { BackButton } from "./components/backButton";
export { Banner } from "./components/banner";
export { Button } from "./components/button";
export { CapturePhoto } from "./components/capturePhoto";
export { ChoiceChips } from "./components/choiceChips";
export { ClassCard } from "./components/classCard";
export { CloseButton } from "./components/closeButton";
export { Confirm } from "./components/confirm";
export { ContactImage } from "./components/contactImage";
export { ContainedButton } from "./components/containedButton";
export { Dynamite } from "./components/dynamite";
export { ErrorBoundary } from "./components/errorBoundary";
export { ErrorFallback } from "./components/errorFallback";
export { Field } from "./components/field";
export { GeoLocation } from "./components/geoLocation";
export { GymLocation } from "./components/gymLocation";
export { Header } from "./components/header";
export { Icon, type IconName } from "./components/icon";
export { IconButton } from "./components/iconButton";
export { InfoScreen } from "./components/infoScreen";
export { ListItem } from "./components/listItem";
export { LoadingBox } from "./components/loadingBox";
export { LoadingIndicator } from "./components/loadingIndicator";
export { Modal } from "./components/modal";
export { getModalHeight, MultiStepModal } from "./components/multiStepModal";
export { NotFound } from "./components/notFound";
export { OutlinedButton } from "./components/outlinedButton";
export { Overlay } from "./components/overlay";
export { PeopleListLoader } from "./components/peopleListLoader";
export { Picture, type PictureSource } from "./components/picture";
export { ProfileButton } from "./components/profileButton";
export { RatingText } from "./components/ratingText";
export { ScrollDownView } from "./components/scrollDownView";
export { Search } from "./components/search";
export { SectionHeader } from "./components/sectionHeader";
export { SystemTheme } from "./components/systemTheme";
export { TabBar } from "./components/tabBar";
export { Tabs } from "./components/tabs";
export { Text } from "./components/text";
export { TextButton } from "./components/textButton";
export { TextInput } from "./components/textInput";
export { Touchable } from "./components/touchable";
export { REFERRED_INSTRUCTOR_KEY, VIP_PLANS } from "./constants";
export { AlertContext, AlertProvider } from "./context/alert";
export * from "./graphql";
export { accessFlagsQuery, useAccessFlags } from "./hooks/useAccessFlags";
export { useDeepLinking } from "./hooks/useDeepLinking";
export { useDeviceOrientation } from "./hooks/useDeviceOrientation";
export { useOnePress } from "./hooks/useOnePress";
export { usePermissions } from "./hooks/usePermissions";
export { withTheme } from "./hooks/withTheme";
export * from "./layouts";
export * from "./reduxStore";
export * from "./routes";
export { durezRefcode } from "./utilities/codes";
export { type Loadable, loadable } from "./utilities/components";
export {
  generateCopy,
  generateOpenRetakePhotoOptions,
  generateOpenTakePhotoOptions,
  generateOpenURL,
  getContacts,
} from "./utilities/device";
export { gothamRoundedBold, gothamRoundedBook, gothamRoundedMedium, useFonts } from "./utilities/fonts";
export * from "./utilities/navigation";
export { DEEP_LINK_ROUTES, SCREEN_PADDING } from "./utilities/platform";
export { parseRecord } from "./utilities/records";
export {
  createStylesheets,
  fromTemplate,
  getThemeColor,
  getThemeKey,
  getThemeStyles,
  getThemeValue,
  THEME_VALUES,
} from "./utilities/theme";
export { utils } from "./utilities/utils";
