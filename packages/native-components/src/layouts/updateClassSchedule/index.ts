export { UpdateClassScheduleDataLayer as UpdateClassSchedule } from "./UpdateClassScheduleDataLayer";
export { UpdateClassScheduleSkillLevel } from "./UpdateClassScheduleSkillLevel";
