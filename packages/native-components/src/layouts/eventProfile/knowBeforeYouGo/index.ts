/*
 * Attaches the fragments to the component, so one import provides both.
 */
import { KnowBeforeYouGo as KnowBeforeYouGoView } from "./KnowBeforeYouGo";
import { fragments } from "./KnowBeforeYouGo.fragments";

export const KnowBeforeYouGo = Object.assign(KnowBeforeYouGoView, { fragments });
