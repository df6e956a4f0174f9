/** Five stars that show a rating or, with `onPress`, let the user choose one. */
export { ReviewStars } from "./ReviewStars";
