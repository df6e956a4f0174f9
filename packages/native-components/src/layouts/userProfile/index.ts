export { UserProfileDataLayer as UserProfile } from "./UserProfileDataLayer";
