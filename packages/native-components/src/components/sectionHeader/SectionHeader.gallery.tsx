import { withTheme } from "../../hooks/withTheme";
import { SectionHeader } from ".";

const Themed = withTheme(SectionHeader);

/** It is made for the whole width of a screen. */
export const isFullWidth = true;

export const states = { "in a list": <Themed section={{ title: "Contacts" }} /> };
