export { ProfileButtonDataLayer as ProfileButton } from "./ProfileButtonDataLayer";
