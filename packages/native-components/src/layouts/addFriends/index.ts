export { AddFriendsDataLayer as AddFriends } from "./AddFriendsDataLayer";
