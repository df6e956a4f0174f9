export { InstructorEventPublicSettingsDataLayer as InstructorEventPublicSettings } from "./InstructorEventPublicSettingsDataLayer";
