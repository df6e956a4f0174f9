import { phone } from "../simulator/phone";
import type { Announce } from "./types";

/** A unit test reads in the simulated phone's calls what was said. */
export const announce: Announce = (text) => phone.record("announcements", "announce", text);
