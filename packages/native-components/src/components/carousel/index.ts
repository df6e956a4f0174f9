export { Carousel } from "./Carousel";
