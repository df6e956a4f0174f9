export { FriendsOfFriendDataLayer as FriendsOfFriend } from "./FriendsOfFriendDataLayer";
