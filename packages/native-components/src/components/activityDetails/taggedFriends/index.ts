export { TaggedFriendsDataLayer as TaggedFriends } from "./TaggedFriendsDataLayer";
