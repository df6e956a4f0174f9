export {
  createEvent,
  getCalendarAuthStatus,
  getCalendars,
  removeEvent,
  requestCalendarAccess,
} from "./calendar";
export { getContacts } from "./contacts";
export { generateCopy, tellCopied } from "./copying";
export { offerSettings } from "./offerSettings";
export { generateOpenPhoneApp, generateOpenURL, generateSendSMS } from "./opening";
export {
  defaultOptions,
  generateOpenRetakePhotoOptions,
  generateOpenTakePhotoOptions,
  pickPhoto,
  type UploadPhoto,
} from "./photos";
