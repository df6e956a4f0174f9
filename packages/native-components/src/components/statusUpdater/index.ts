import { fragments } from "./StatusUpdater.fragments";
import { StatusUpdaterDataLayer } from "./StatusUpdaterDataLayer";

export const StatusUpdater = Object.assign(StatusUpdaterDataLayer, { fragments });
