import { InPersonRows as InPersonRowsView } from "./ClassRows";
import { fragments } from "./ClassRows.fragments";

export { ClassDateTimeRow } from "./ClassDateTimeRow";
export { ClassDurationRow } from "./ClassDurationRow";
export { ClassFormFrame } from "./ClassFormFrame";
export {
  DescriptionRows,
  FormatRow,
  LabeledValue,
  PhotoAndNameRow,
  SectionDivider,
  TemplatePhoto,
  VisibilityRow,
} from "./ClassRows";
export type { ClassPlace } from "./ClassRows.fragments";
export { CLASS_FORMAT } from "./ClassRows.utils";
export {
  dayToString,
  formatRepeatRule,
  formatWeekday,
  getLatestStart,
  parseRuleTime,
  WEEKDAYS,
} from "./ClassTimes.utils";
export { EditTimeModal } from "./EditTimeModal";
export { getClassFormRoute } from "./getClassFormRoute";
export { showClassSaveError } from "./showClassSaveError";

export const InPersonRows = Object.assign(InPersonRowsView, { fragments });
