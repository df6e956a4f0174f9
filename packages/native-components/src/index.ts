/** What the app takes from the library. */

export { assets } from "./assets";
export { ActionButton } from "./components/actionButton";
export { Apollo } from "./components/apollo";
export { BackButton } from "./components/backButton";
export { Dynamite } from "./components/dynamite";
export { ErrorBoundary } from "./components/errorBoundary";
export { ErrorFallback } from "./components/errorFallback";
export { GeoLocation } from "./components/geoLocation";
export { Header } from "./components/header";
export { Icon, type IconName } from "./components/icon";
export { LoadingBox } from "./components/loadingBox";
export { PeopleListLoader } from "./components/peopleListLoader";
export { Picture, type PictureSource } from "./components/picture";
export { Search } from "./components/search";
export { SectionHeader } from "./components/sectionHeader";
export { Tabs } from "./components/tabs";
export { Text } from "./components/text";
export { TextInput } from "./components/textInput";
export { Touchable } from "./components/touchable";
export { REFERRED_INSTRUCTOR_KEY, VIP_PLANS } from "./constants";
export * from "./graphql";
export { accessFlagsQuery, useAccessFlags } from "./hooks/useAccessFlags";
export { useDeepLinking } from "./hooks/useDeepLinking";
export { useDeviceOrientation } from "./hooks/useDeviceOrientation";
export { useOnePress } from "./hooks/useOnePress";
export { usePermissions } from "./hooks/usePermissions";
export { withTheme } from "./hooks/withTheme";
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
