export { Header, type HeaderProps } from "./Header";
export { HeaderCover } from "./HeaderCover";
