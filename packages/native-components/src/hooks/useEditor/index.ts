export { useEditor } from "./useEditor";
