export { InstructorLiveStreamCompletedDataLayer as InstructorLiveStreamCompleted } from "./InstructorLiveStreamCompletedDataLayer";
