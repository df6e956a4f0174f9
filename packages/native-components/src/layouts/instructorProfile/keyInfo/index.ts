/*
 * Attaches the GraphQL fragments to the component, so one import provides both.
 */
import { fragments } from "./KeyInfo.fragments";
import { KeyInfoDataLayer } from "./KeyInfoDataLayer";

export const KeyInfo = Object.assign(KeyInfoDataLayer, { fragments });
