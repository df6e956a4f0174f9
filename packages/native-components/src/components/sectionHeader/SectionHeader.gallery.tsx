/*
 * Shows one titled header in the app's own theme.
 */
import { SectionHeader } from ".";

export const isFullWidth = true;

export const states = { "in a list": <SectionHeader section={{ title: "Contacts" }} /> };
