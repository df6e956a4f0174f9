/**
 * An almost empty page that uses the same libraries as the app. It shows how fast the app could start at
 * best.
 */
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
// @ts-expect-error The type expects the number of a phone's root view. In a browser, the root is an element.
AppRegistry.runApplication("Empty", { rootTag: document.getElementById("root") });
