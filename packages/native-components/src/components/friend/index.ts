export { Friend, type FriendMode } from "./Friend";
export { ROW_HEIGHT } from "./Friend.styles";
export type { FriendPerson, PeopleListEntry } from "./Friend.types";
