/** Five stars that show a rating or, with `onPress`, ask for one. */
export { ReviewStars } from "./ReviewStars";
