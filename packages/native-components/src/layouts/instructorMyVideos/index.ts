export { MyVideosDataLayer as InstructorMyVideos } from "./MyVideosDataLayer";
