import { skipToken, useQuery } from "@apollo/client/react";
import { useDispatch, useSelector } from "react-redux";
import { graphql, useSendMutation } from "../../graphql";
import { type RootState, reduxStore } from "../../reduxStore";
import type { ScreenProps } from "../../routes";
import { PrivacySettings } from "./PrivacySettings";

export const userQuery = graphql(`
  query PrivacySettings_userQuery($input: UserInput!) {
    user(input: $input) { id isPrivate }
  }
`);

const markAccountAsPrivateMutation = graphql(`
  mutation PrivacySettings_markAccountAsPrivate {
    markAccountAsPrivate { id isPrivate }
  }
`);

const markAccountAsPublicMutation = graphql(`
  mutation PrivacySettings_markAccountAsPublic {
    markAccountAsPublic { id isPrivate }
  }
`);

const { markUserPrivate, markUserPublic } = reduxStore.user.actions;

export const PrivacySettingsDataLayer = ({ navigation }: ScreenProps<"PrivacySettings">) => {
  const dispatch = useDispatch();
  const authorizedUserId = useSelector(({ user }: RootState) => user.authorizedUserId);
  const { data } = useQuery(
    userQuery,
    authorizedUserId == null
      ? skipToken
      : { fetchPolicy: "cache-first", variables: { input: { id: authorizedUserId } } },
  );
  const [markPrivate] = useSendMutation(markAccountAsPrivateMutation);
  const [markPublic] = useSendMutation(markAccountAsPublicMutation);
  return (
    <PrivacySettings
      isPrivate={data?.user?.isPrivate ?? false}
      markPrivate={async () => {
        const { record } = await markPrivate({});
        if (record) dispatch(markUserPrivate());
      }}
      markPublic={async () => {
        const { record } = await markPublic({});
        if (record) dispatch(markUserPublic());
      }}
      navigation={navigation}
    />
  );
};
