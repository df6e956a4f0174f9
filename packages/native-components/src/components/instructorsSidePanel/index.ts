export { InstructorsSidePanelDataLayer as InstructorsSidePanel } from "./InstructorsSidePanelDataLayer";
