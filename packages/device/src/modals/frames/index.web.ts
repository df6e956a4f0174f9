/*
 * Picks the frame by platform at load, while the layer is the same everywhere.
 */
import { platform } from "../../platform";
import { BrowserFrame } from "./BrowserFrame";
import { SimulatedIphoneFrame } from "./SimulatedIphoneFrame";

export const Frame = platform === "ios" ? SimulatedIphoneFrame : BrowserFrame;
export const Layer = BrowserFrame;
