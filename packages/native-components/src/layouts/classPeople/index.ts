export { ClassAttendeesDataLayer as ClassAttendees } from "./ClassAttendeesDataLayer";
export { ClassViewersDataLayer as ClassViewers } from "./ClassViewersDataLayer";
