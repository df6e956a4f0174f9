export { SubscribeToInstructorDataLayer as SubscribeToInstructor } from "./SubscribeToInstructorDataLayer";
