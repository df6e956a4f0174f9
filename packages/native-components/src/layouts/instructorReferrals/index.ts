export { InstructorReferralsDataLayer as InstructorReferrals } from "./InstructorReferralsDataLayer";
