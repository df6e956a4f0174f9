export type PhotoPickerOptions = {
  /** Width of the cropped photo in pixels. */
  width?: number;
  height?: number;
  /** Whether the user can crop the photo. */
  cropping?: boolean;
  cropperCircleOverlay?: boolean;
  avoidEmptySpaceAroundImage?: boolean;
  /** Has no effect. The result is always the photo as Base64 text. */
  includeBase64?: boolean;
};

export type PhotoLibraryService = {
  /**
   * Lets the user choose a photo. On the web site, call this directly after a press. It fails with one of
   * these messages:
   * - "User cancelled image selection" if the user doesn't choose a photo
   * - "User did not grant library permission." if the app has no access to the phone's photos
   * - "The photo can't be read" if the browser doesn't support the photo's format
   */
  openPicker: (options: PhotoPickerOptions) => Promise<{ data: string }>;
};
