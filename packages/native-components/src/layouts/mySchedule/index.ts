export { MySchedule } from "./MySchedule";
