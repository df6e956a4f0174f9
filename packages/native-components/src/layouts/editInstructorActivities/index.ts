export { EditInstructorActivitiesDataLayer as EditInstructorActivities } from "./EditInstructorActivitiesDataLayer";
