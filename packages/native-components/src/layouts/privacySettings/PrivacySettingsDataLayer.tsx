import { useDispatch } from "react-redux";
import { graphql, useSendMutation } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import { reduxStore } from "../../reduxStore";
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
  const { data } = useMemberQuery(userQuery, { fetchPolicy: "cache-first" });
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
