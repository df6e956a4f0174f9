import { fragments } from "./ClassStream.fragments";
import { ClassStreamDataLayer } from "./ClassStreamDataLayer";

export const ClassStream = Object.assign(ClassStreamDataLayer, { fragments });
