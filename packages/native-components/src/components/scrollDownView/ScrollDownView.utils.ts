/** How far a scroll view has come, named as its events name it. */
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
