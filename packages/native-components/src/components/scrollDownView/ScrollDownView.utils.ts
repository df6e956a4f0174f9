/** The position of a scroll view. The fields have the same names as in its scroll events. */
export type ScrollPosition = {
  contentOffset: { y: number };
  contentSize: { height: number };
  layoutMeasurement: { height: number };
};

type Values = { buffer: number; nativeEvent: ScrollPosition };

export const isCloseToBottom = ({
  buffer,
  nativeEvent: { contentOffset, contentSize, layoutMeasurement },
}: Values): boolean => layoutMeasurement.height + contentOffset.y >= contentSize.height - buffer;
