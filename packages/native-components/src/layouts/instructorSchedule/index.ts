export { InstructorScheduleDataLayer as InstructorSchedule } from "./InstructorScheduleDataLayer";
