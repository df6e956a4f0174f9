/*
 * Joins the data layer and its fragment under one export.
 */
import { fragments } from "./ActionButtons.operations";
import { ActionButtonsDataLayer } from "./ActionButtonsDataLayer";

export const ActionButtons = Object.assign(ActionButtonsDataLayer, { fragments });
