export type PhotoPickerOptions = {
  /** Size of the cropped photo in pixels. */
  width?: number;
  height?: number;
  /** Lets the person crop the photo. */
  cropping?: boolean;
  cropperCircleOverlay?: boolean;
  avoidEmptySpaceAroundImage?: boolean;
  /** The photo comes with its Base64 text, whatever is said here: nothing reads its file. */
  includeBase64?: boolean;
};

export type PhotoLibraryService = {
  /**
   * Lets the person choose a photo. Fails with the message "User cancelled image selection" when they don't, with "User did
   * not grant library permission." when the phone keeps the photos from the app, and with "The photo can't be read" when the
   * browser doesn't know its format. On the web site it has to be called right after a press.
   */
  openPicker: (options: PhotoPickerOptions) => Promise<{ data: string }>;
};
