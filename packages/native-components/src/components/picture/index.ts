export { Picture, type PictureSource } from "./Picture";
