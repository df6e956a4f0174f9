/*
 * Exposes the data layer under the chart's name, with the fragments attached.
 */
import { fragments } from "./CheckinActivities.fragments";
import { CheckinActivitiesDataLayer } from "./CheckinActivitiesDataLayer";

export const CheckinActivities = Object.assign(CheckinActivitiesDataLayer, { fragments });
