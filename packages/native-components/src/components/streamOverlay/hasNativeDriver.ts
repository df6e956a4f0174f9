/** A phone animates opacity by itself, whatever the app is busy with. */
export const hasNativeDriver = true;
