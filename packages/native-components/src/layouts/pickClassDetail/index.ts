export { CreateClassSchedulePickDetail } from "./CreateClassSchedulePickDetail";
