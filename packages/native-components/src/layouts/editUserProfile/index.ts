export { EditUserProfileDataLayer as EditUserProfile } from "./EditUserProfileDataLayer";
