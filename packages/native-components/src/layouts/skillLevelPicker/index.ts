export { SkillLevelPicker } from "./SkillLevelPicker";
export { CreateClassScheduleSkillLevel, CreateClassSkillLevel } from "./SkillLevelScreens";
