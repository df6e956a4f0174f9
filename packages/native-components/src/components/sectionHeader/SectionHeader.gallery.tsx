import { SectionHeader } from ".";

/** It is made for the whole width of a screen. */
export const isFullWidth = true;

export const states = { "in a list": <SectionHeader section={{ title: "Contacts" }} /> };
