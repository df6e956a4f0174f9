/*
 * Attaches the slider's fragments and height, so that both come with the component.
 */
import { fragments } from "./ImageSlider.fragments";
import { HEIGHT } from "./ImageSlider.styles";
import { ImageSliderDataLayer } from "./ImageSliderDataLayer";

export const ImageSlider = Object.assign(ImageSliderDataLayer, { fragments, HEIGHT });
