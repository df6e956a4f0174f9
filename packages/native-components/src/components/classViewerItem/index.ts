import { ClassViewerItem as ClassViewerItemView } from "./ClassViewerItem";
import { fragments } from "./ClassViewerItem.fragments";

/** A row for a member who watched or booked a class. */
export const ClassViewerItem = Object.assign(ClassViewerItemView, { fragments });
