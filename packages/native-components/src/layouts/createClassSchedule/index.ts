export { CreateClassScheduleDataLayer as CreateClassSchedule } from "./CreateClassScheduleDataLayer";
