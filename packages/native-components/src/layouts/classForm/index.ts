import { PlaceRow as PlaceRowView } from "./ClassRows";
import { fragments } from "./ClassRows.fragments";

export { ClassDateTimeRow } from "./ClassDateTimeRow";
export { ClassDurationRow } from "./ClassDurationRow";
export {
  CapacityRow,
  FormatRow,
  LabeledValue,
  SkillLevelRow,
  TemplatePhoto,
  TextRow,
  VisibilityRow,
} from "./ClassRows";
export type { ClassPlace } from "./ClassRows.fragments";
export { CLASS_FORMAT } from "./ClassRows.utils";
export { dayToString, getDayName, getRuleText, readRuleTime, WEEKDAYS } from "./ClassTimes.utils";
export { EditTimeModal } from "./EditTimeModal";

export const PlaceRow = Object.assign(PlaceRowView, { fragments });
