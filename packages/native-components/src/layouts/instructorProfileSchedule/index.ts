export { InstructorProfileScheduleDataLayer as InstructorProfileSchedule } from "./InstructorProfileScheduleDataLayer";
