export { ImageSliderDataLayer as ImageSlider } from "./ImageSliderDataLayer";
export { PhotoModal } from "./PhotoModal";
