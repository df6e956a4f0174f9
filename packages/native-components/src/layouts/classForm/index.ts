import { fragments } from "./ClassRows.fragments";
import { PlaceRow as PlaceRowView } from "./ClassRows";

export { ClassDateTimeRow } from "./ClassDateTimeRow";
export { ClassDurationRow } from "./ClassDurationRow";
export type { ClassPlace } from "./ClassRows.fragments";
export {
  CapacityRow,
  FormatRow,
  LabeledValue,
  SkillLevelRow,
  TemplatePhoto,
  TextRow,
  VisibilityRow,
} from "./ClassRows";
export { CLASS_FORMAT } from "./ClassRows.utils";
export { dayToString, getDayName, getRuleText, readRuleTime, WEEKDAYS } from "./ClassTimes.utils";
export { EditTimeModal } from "./EditTimeModal";

export const PlaceRow = Object.assign(PlaceRowView, { fragments });
