export { CreateClassScheduleRecurring } from "./CreateClassScheduleRecurring";
export { CreateClassScheduleRecurringNew } from "./CreateClassScheduleRecurringNew";
