export { MoodsDataLayer as Moods } from "./MoodsDataLayer";
