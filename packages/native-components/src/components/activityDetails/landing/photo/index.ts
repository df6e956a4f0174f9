export { CheckinPhotoPickerDataLayer as CheckinPhotoPicker } from "./CheckinPhotoPickerDataLayer";
