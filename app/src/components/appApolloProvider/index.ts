export { AppApolloProvider } from "./AppApolloProvider";
