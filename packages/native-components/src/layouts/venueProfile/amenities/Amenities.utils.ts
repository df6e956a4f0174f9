/*
 * Maps amenity names to pictures. The match is exact, including case and spaces: "Parking" finds a
 * picture, "parking" doesn't. A null name is accepted and finds nothing.
 */
import { assets } from "../../../assets";
import type { PictureSource } from "../../../components/picture";

const pictures = new Map<string | null, PictureSource>([
  ["Changing Rooms", assets.changingRooms],
  ["Childcare", assets.childCare],
  ["Equipment Rental", assets.equipmentRental],
  ["Lockers", assets.lockers],
  ["Parking", assets.parking],
  ["Showers", assets.showers],
  ["Snacks", assets.snacks],
]);

/** Only the usual amenities have a picture. */
export const getAmenityPicture = (name: string | null): PictureSource | undefined => pictures.get(name);
