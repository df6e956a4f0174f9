export { UpdateClassScheduleDataLayer as UpdateClassSchedule } from "./UpdateClassScheduleDataLayer";
