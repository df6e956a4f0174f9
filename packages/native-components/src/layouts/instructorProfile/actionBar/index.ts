import { fragments } from "./ActionBar.operations";
import { ActionBarDataLayer } from "./ActionBarDataLayer";

export const ActionBar = Object.assign(ActionBarDataLayer, { fragments });
