/*
 * Attaches the fragments to the component, so one import provides both.
 */
import { OpenForBusiness as OpenForBusinessView } from "./OpenForBusiness";
import { fragments } from "./OpenForBusiness.fragments";

export const OpenForBusiness = Object.assign(OpenForBusinessView, { fragments });
