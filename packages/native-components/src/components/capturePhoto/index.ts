export { CapturePhotoDataLayer as CapturePhoto } from "./CapturePhotoDataLayer";
