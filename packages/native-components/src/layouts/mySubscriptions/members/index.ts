export { MembersDataLayer as Members } from "./MembersDataLayer";
