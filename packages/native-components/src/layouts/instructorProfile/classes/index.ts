/*
 * Attaches the GraphQL fragments to the component, so one import provides both.
 */
import { fragments } from "./Classes.operations";
import { ClassesDataLayer } from "./ClassesDataLayer";

export const Classes = Object.assign(ClassesDataLayer, { fragments });
