export { type PagedFeed, usePagedFeed } from "./usePagedFeed";
