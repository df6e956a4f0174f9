export { ClassChatComment } from "./ClassChatComment";
export { CommentsDataLayer as Comments } from "./comments/CommentsDataLayer";
export { InstructorTipPopupContext } from "./InstructorTipPopupContext";
export { PortraitCommentsDataLayer as PortraitComments } from "./portraitComments/PortraitCommentsDataLayer";
