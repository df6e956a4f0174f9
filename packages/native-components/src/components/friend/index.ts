export { Friend, type FriendMode, type FriendPerson, type PeopleListEntry } from "./Friend";
export { ROW_HEIGHT } from "./Friend.styles";
