import { platform, settings } from "@quorvale/device";
import { useEffect, useState } from "react";
import { Text, View } from "react-native";

const askAccessFlags = async (): Promise<string> => {
  const response = await fetch(`${settings.API_URL}/graphql`, {
    method: "POST",
    headers: { "content-type": "application/json" },
    body: JSON.stringify({ query: "{ accessFlags(input: {}) { id token } }" }),
  });
  return response.text();
};

export const App = () => {
  const [answer, setAnswer] = useState("…");
  useEffect(() => {
    askAccessFlags().then(setAnswer, () => setAnswer(`No answer from ${settings.API_URL}`));
  }, []);
  return (
    <View>
      <Text accessibilityRole="header">Explore</Text>
      <Text>{platform}</Text>
      <Text>{answer}</Text>
    </View>
  );
};
