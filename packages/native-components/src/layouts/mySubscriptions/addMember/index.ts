export { AddMemberDataLayer as AddMember } from "./AddMemberDataLayer";
