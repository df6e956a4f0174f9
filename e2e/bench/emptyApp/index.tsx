/** An almost empty page of the app's own stack, against which its start is measured. */
import { ApolloClient, gql, HttpLink, InMemoryCache } from "@apollo/client";
import { ApolloProvider, useQuery } from "@apollo/client/react";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { AppRegistry, Text, View } from "react-native";

const client = new ApolloClient({ cache: new InMemoryCache(), link: new HttpLink({ uri: "/graphql" }) });

const flagsQuery = gql`
  query Empty_accessFlags {
    accessFlags(input: {}) {
      id
    }
  }
`;

const Explore = () => {
  const { data } = useQuery<{ accessFlags: { id: number }[] }>(flagsQuery);
  return <View>{data ? <Text accessibilityRole="header">Explore</Text> : null}</View>;
};

const Stack = createStackNavigator();

const App = () => (
  <ApolloProvider client={client}>
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen component={Explore} name="Explore" />
      </Stack.Navigator>
    </NavigationContainer>
  </ApolloProvider>
);

AppRegistry.registerComponent("Empty", () => App);
// @ts-expect-error A phone names its root by a tag, a page by the element itself.
AppRegistry.runApplication("Empty", { rootTag: document.getElementById("root") });
