import { durezRefcode } from "@quorvale/native-components/src/utilities/codes";
import * as accounts from "./accounts";
import * as activities from "./activities";
import * as classes from "./classes";
import { facadeState } from "./facadeState";
import { forwarders } from "./forwarders";
import * as images from "./images";
import { getDistance, getPosition, removePosition } from "./position";
import * as venues from "./venues";

const instance = Object.assign(facadeState, {
  ...forwarders,
  ...accounts,
  ...activities,
  ...classes,
  ...images,
  ...venues,
  getDistance,
  getPosition,
  removePosition,
  /**
   * Loads this function's code on the first call. The code is large, because it contains the phone number
   * formats of all countries.
   */
  getContacts: async () => (await import("./getContactsWithCounts")).getContactsWithCounts(),
});

/** Gives the legacy screens access to the API, as in `LegacyApi.getInstance().login(number, code)`. */
export const LegacyApi = { durezRefcode, getInstance: () => instance };
