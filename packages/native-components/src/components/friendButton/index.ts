import { fragments, partial } from "./FriendButton.fragments";
import { FriendButtonDataLayer } from "./FriendButtonDataLayer";

export type { FriendButtonUser } from "./FriendButton.fragments";
export type { FriendshipUpdate } from "./FriendButton.utils";
export { useChangeFriendship } from "./useChangeFriendship";

/** A button that shows and changes the friendship with another member: `<FriendButton user={user} />`. */
export const FriendButton = Object.assign(FriendButtonDataLayer, { fragments, partial });
