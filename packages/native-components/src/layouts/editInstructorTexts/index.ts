export { EditInstructorBioDataLayer as EditInstructorBio } from "./EditInstructorBioDataLayer";
export { EditInstructorInstagramDataLayer as EditInstructorInstagram } from "./EditInstructorInstagramDataLayer";
