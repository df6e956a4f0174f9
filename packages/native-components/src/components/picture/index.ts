export { Picture, type PictureSource, type PictureStyle } from "./Picture";
