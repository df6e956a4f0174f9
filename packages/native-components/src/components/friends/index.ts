export type { FriendPerson, PeopleListEntry } from "../friend";
export { Friends } from "./Friends";
