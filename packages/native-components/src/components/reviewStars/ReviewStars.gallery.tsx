/*
 * Sample star rows, some read-only and some pressable. A rating of 3.7 lights three stars, because
 * a star needs its full number to be reached.
 */
import { useState } from "react";
import { ReviewStars } from ".";

/**
 * Keeps the rating in state, so that a press changes the stars.
 */
const ControlledStars = (props: { isFilled?: boolean; size: number }) => {
  const [rating, setRating] = useState(3);
  return <ReviewStars {...props} aria-label="Rating" onPress={setRating} rating={rating} />;
};

export const states = {
  "a rating between whole stars": <ReviewStars rating={3.7} size={14} />,
  "lit stars only": <ReviewStars hidesUnlit rating={3} size={14} />,
  choice: <ControlledStars size={40} />,
  "choice of filled stars": <ControlledStars isFilled size={32} />,
};
