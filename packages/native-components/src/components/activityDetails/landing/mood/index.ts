export { MoodDataLayer as Mood } from "./MoodDataLayer";
