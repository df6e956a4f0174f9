/*
 * Joins the view and its fragments into a single export.
 */
import { KeyInfo as KeyInfoView } from "./KeyInfo";
import { fragments } from "./KeyInfo.fragments";

export const KeyInfo = Object.assign(KeyInfoView, { fragments });
