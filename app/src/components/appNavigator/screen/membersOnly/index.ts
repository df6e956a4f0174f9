export { MembersOnly } from "./MembersOnly";
