/*
 * Attaches the fragments to the component, so a parent gets both from one import.
 */
import { FavoriteGyms as FavoriteGymsView } from "./FavoriteGyms";
import { fragments } from "./FavoriteGyms.fragments";

export const FavoriteGyms = Object.assign(FavoriteGymsView, { fragments });
