import { ClassViewerItem as ClassViewerItemView } from "./ClassViewerItem";
import { fragments } from "./ClassViewerItem.fragments";

/** Somebody who watched or booked a class. */
export const ClassViewerItem = Object.assign(ClassViewerItemView, { fragments });
