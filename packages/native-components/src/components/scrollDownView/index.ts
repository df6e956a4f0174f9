export { ScrollDownViewDataLayer as ScrollDownView } from "./ScrollDownViewDataLayer";
