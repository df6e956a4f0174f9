/*
 * Attaches the fragments to the component, so one import provides both.
 */
import { fragments } from "./Instructor.fragments";
import { InstructorDataLayer } from "./InstructorDataLayer";

export const Instructor = Object.assign(InstructorDataLayer, { fragments });
