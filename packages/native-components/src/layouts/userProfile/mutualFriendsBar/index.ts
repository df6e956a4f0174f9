/*
 * Attaches the fragments to the component, so a parent gets both from one import.
 */
import { MutualFriendsBar as MutualFriendsBarView } from "./MutualFriendsBar";
import { fragments } from "./MutualFriendsBar.fragments";

export const MutualFriendsBar = Object.assign(MutualFriendsBarView, { fragments });
