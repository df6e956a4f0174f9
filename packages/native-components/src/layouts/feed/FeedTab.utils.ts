import { icons } from "../../components/icon/icons";

export const TABS = [
  { index: "public", prependIcon: icons.earth, title: "Public" },
  { index: "friends", prependIcon: icons.people, title: "Friends" },
] as const;

export type TabName = (typeof TABS)[number]["index"];
