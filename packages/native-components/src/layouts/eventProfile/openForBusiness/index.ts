import { withTheme } from "../../../hooks/withTheme";
import { OpenForBusinessView } from "./OpenForBusiness";
import { fragments } from "./OpenForBusiness.fragments";

export const OpenForBusiness = Object.assign(withTheme(OpenForBusinessView), { fragments });
