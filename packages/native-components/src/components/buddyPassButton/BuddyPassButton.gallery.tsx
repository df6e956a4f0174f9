/*
 * Gallery state of the button with a known number of passes.
 */
import { BuddyPassButton } from "./BuddyPassButton";

export const states = { "two are left": <BuddyPassButton countRemaining={2} onPress={() => {}} /> };
