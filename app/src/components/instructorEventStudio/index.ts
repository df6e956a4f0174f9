export { InstructorEventStudioDataLayer as InstructorEventStudio } from "./InstructorEventStudioDataLayer";
