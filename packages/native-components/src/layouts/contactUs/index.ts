export { ContactUs } from "./ContactUs";
