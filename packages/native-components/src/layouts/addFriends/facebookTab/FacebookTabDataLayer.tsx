/*
 * Chooses the tab's content by the stored Facebook token: storing one replaces the prompt with the
 * friend list.
 */
import { useSelector } from "react-redux";
import type { RootState } from "../../../reduxStore";
import { FacebookFriends } from "./FacebookFriends";
import { FacebookPrompt } from "./FacebookPrompt";

export const FacebookTabDataLayer = () => {
  const accessToken = useSelector(({ facebook }: RootState) => facebook.accessToken);
  return accessToken ? <FacebookFriends accessToken={accessToken} /> : <FacebookPrompt />;
};
