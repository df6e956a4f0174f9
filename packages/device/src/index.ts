// Export services by name. With `export *`, the bundler would run the code of all services at every start.
export { type ActionSheets, useActionSheet } from "./actionSheets";
export { type AlertButton, alert } from "./alerts";
export { type AnalyticsClient, analyticsClient } from "./analytics";
export { Animation, type AnimationHandle, type AnimationProps } from "./animations";
export { announce } from "./announcements";
export { AppUpdates, appUpdates } from "./appUpdates";
export { tipSound } from "./audio";
export { useHardwareBackButton } from "./backButton";
export { type IngestEvents, RtmpIngestModule, SAStreamPreview } from "./broadcastCamera";
export { calendar, type PhoneCalendar } from "./calendar";
export { type CameraHandle, CameraView } from "./camera";
export { CardField, type CardFieldHandle, type CardFieldProps } from "./cardPayments";
export { clipboard } from "./clipboard";
export { contacts, type PhoneContact } from "./contacts";
export { crashReports } from "./crashReports";
export { facebook } from "./facebook";
export { haptics } from "./haptics";
export { getInstallationId } from "./installationId";
export { keepAwake } from "./keepAwake";
export { KeyboardForm, KeyboardSpacer, useIsTyping } from "./keyboard";
export { type LinkControlParameters, type LinkObject, linkService, type OpenedLink } from "./linkService";
export { location, type Position } from "./location";
export { MapView } from "./maps";
export {
  FullScreenModal,
  type FullScreenModalProps,
  isAnyModalOpen,
  useIsAnyModalOpen,
  useMarkModalOpen,
} from "./modals";
export { type ConnectionType, type NetworkReport, networkState } from "./networkState";
export { type Orientation, type OrientationLock, orientation } from "./orientation";
export { PERMISSIONS, type Permission, type PermissionStatus, permissions } from "./permissions";
export { type PhotoPickerOptions, photoLibrary } from "./photoLibrary";
export { PlatformProvider, platform } from "./platform";
export { type PushNotification, pushMessaging } from "./pushMessaging";
export { secureStorage } from "./secureStorage";
export { type Settings, settings, validateSettings } from "./settings";
export { storeRating } from "./storeRating";
export { storeVersion } from "./storeVersion";
export { SystemBars } from "./systemBars";
export { timeZone } from "./timeZone";
export { isWebUrl, type OpenUrlOptions, urlOpener } from "./urls";
export { AirPlayButton, Video, type VideoHandle, type VideoProps } from "./video";
