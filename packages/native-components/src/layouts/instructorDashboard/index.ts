export { InstructorDashboardDataLayer as InstructorDashboard } from "./InstructorDashboardDataLayer";
