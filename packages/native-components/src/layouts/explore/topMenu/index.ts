export { TopMenu } from "./TopMenu";
