export { CreateClassScheduleLocationDataLayer as CreateClassScheduleLocation } from "./CreateClassScheduleLocationDataLayer";
