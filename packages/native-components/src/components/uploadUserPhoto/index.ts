import { fragments } from "./UploadUserPhoto.fragments";
import { UploadUserPhotoDataLayer } from "./UploadUserPhotoDataLayer";

export const UploadUserPhoto = Object.assign(UploadUserPhotoDataLayer, { fragments });
