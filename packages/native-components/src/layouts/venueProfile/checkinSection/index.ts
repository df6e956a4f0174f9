/*
 * Lets parents import the section and its fragments as one.
 */
import { fragments } from "./CheckinSection.fragments";
import { CheckinSectionDataLayer } from "./CheckinSectionDataLayer";

export const CheckinSection = Object.assign(CheckinSectionDataLayer, { fragments });
