import { Bio as BioView } from "./Bio";
import { fragments } from "./Bio.fragments";

export const Bio = Object.assign(BioView, { fragments });
