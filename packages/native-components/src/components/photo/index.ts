/** A decorative photo, which screen readers skip. */
export { Photo } from "./Photo";
