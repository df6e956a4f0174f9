import { phone } from "../simulator/phone";
import type { Announce } from "./types";

/** Records the text in `phone.calls`, where unit tests can check it. */
export const announce: Announce = (text) => phone.record("announcements", "announce", text);
