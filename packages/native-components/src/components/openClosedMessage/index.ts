import { OpenClosedMessage as OpenClosedMessageView } from "./OpenClosedMessage";
import { fragments } from "./OpenClosedMessage.fragments";

export const OpenClosedMessage = Object.assign(OpenClosedMessageView, { fragments });
