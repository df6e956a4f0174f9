export { InstructorSubscribersDataLayer as InstructorSubscribers } from "./InstructorSubscribersDataLayer";
export { useSubscribers } from "./useSubscribers";
