/*
 * Shows the tabs in the gallery with two and three entries, the latter with a picture.
 */
import { type ComponentProps, useState } from "react";
import { assets } from "../../assets";
import { Tabs } from ".";

/**
 * `Tabs` doesn't keep the selection itself, so this wrapper does. Its starting key has to be among
 * the `tabs`, or none is selected.
 */
const ControlledTabs = ({ tabs }: Pick<ComponentProps<typeof Tabs<string>>, "tabs">) => {
  const [index, setIndex] = useState("CONTACTS");
  return <Tabs index={index} onChange={setIndex} tabs={tabs} />;
};

const tabs = [
  { index: "FACEBOOK", title: "Facebook" },
  { index: "CONTACTS", title: "Contacts" },
];

export const isFullWidth = true;

export const states = {
  "two tabs": <ControlledTabs tabs={tabs} />,
  "three tabs with a picture": (
    <ControlledTabs tabs={[...tabs, { index: "NEAR", prependIcon: assets.explore, title: "Near you" }]} />
  ),
};
