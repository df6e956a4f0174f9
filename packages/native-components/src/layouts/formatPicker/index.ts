export { CreateClassScheduleLiveDataLayer as CreateClassScheduleLive } from "./CreateClassScheduleLiveDataLayer";
