export { SkillLevelPicker } from "./SkillLevelPicker";
export { ClassScheduleSkillLevel, CreateClassSkillLevel } from "./SkillLevelScreens";
