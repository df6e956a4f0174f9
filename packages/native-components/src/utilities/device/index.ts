export {
  createEvent,
  getCalendarAuthStatus,
  getCalendars,
  removeEvent,
  requestCalendarAccess,
} from "./calendar";
export { getContacts } from "./contacts";
export { generateCopy, showCopiedAlert } from "./copy";
export { generateOpenPhoneApp, generateOpenURL, generateSendSMS, openUrl } from "./openUrl";
export {
  defaultOptions,
  generateOpenRetakePhotoOptions,
  generateOpenTakePhotoOptions,
  pickAndUploadPhoto,
  type UploadPhoto,
} from "./photos";
export { promptOpenSettings } from "./promptOpenSettings";
