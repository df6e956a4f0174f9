/*
 * Picks the modal by platform at load; layers skip the simulated iPhone's one-at-a-time check.
 */
import { platform } from "../../platform";
import { BrowserModal } from "./BrowserModal";
import { SimulatedIphoneModal } from "./SimulatedIphoneModal";

export const BaseModal = platform === "ios" ? SimulatedIphoneModal : BrowserModal;
export const ModalLayer = BrowserModal;
