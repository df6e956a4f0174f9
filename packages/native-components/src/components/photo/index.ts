/** A photo that says nothing to those who can't see it. */
export { Photo } from "./Photo";
