export { InstructorUploadVideo } from "./InstructorUploadVideo";
export { InstructorUploadVideoActivity, InstructorUploadVideoSkillLevel } from "./UploadVideoPickers";
