import { type PhotoPickerOptions, useActionSheet } from "@quorvale/device";
import { useIsOpen } from "@quorvale/hooks";
import { graphql, type ResultOf, useSendMutation } from "../../graphql";
import { useAuthorizedUserId, useMemberQuery } from "../../hooks/member";
import { useOptimisticValue } from "../../hooks/useOptimisticValue";
import { generateOpenTakePhotoOptions, type UploadPhoto } from "../../utilities/device";
import { showErrorAlert } from "../../utilities/errors";
import { sendAndVerify } from "../../utilities/unconfirmedRequests";
import { UploadUserPhoto, type UploadUserPhotoProps } from "./UploadUserPhoto";

const uploadPhotoMutation = graphql(`
  mutation EditUserProfile_uploadUserPhoto($input: UploadUserPhotoInput!) {
    uploadUserPhoto(input: $input) { id photo }
  }
`);

const photoQuery = graphql(`
  query EditUserProfile_photo($input: UserInput!) {
    user(input: $input) { id photo }
  }
`);

type Member = NonNullable<ResultOf<typeof photoQuery>["user"]>;

const imagePickerOptions: PhotoPickerOptions = {
  avoidEmptySpaceAroundImage: true,
  cropping: true,
  height: 300,
  includeBase64: true,
  width: 300,
};

/** The photo of the signed-in user. A press lets them replace it. */
export const UploadUserPhotoDataLayer = (props: UploadUserPhotoProps) => {
  const { showActionSheetWithOptions } = useActionSheet();
  const [isCaptureOn, { setClosed: closeCapture, setOpen: openCapture }] = useIsOpen(false);
  const id = useAuthorizedUserId();
  const { client, refetch } = useMemberQuery(photoQuery, { fetchPolicy: "cache-first" });
  const [sendPhoto] = useSendMutation(uploadPhotoMutation);
  // The old photo stays visible until the server has stored the new one.
  const [newPhoto, changePhoto] = useOptimisticValue<string>({
    key: "User.photo",
    onSettled: (_, error) => error && showErrorAlert(error, "Your photo wasn’t saved"),
    send: (photo) => {
      // Reads the previous photo just before sending, because an earlier upload may have replaced it in the
      // meantime.
      const previousUser = client.readQuery({ query: photoQuery, variables: { input: { id } } })?.user;
      return sendAndVerify({
        // Each stored photo has a URL of its own, so a different URL means that the new photo was stored.
        isApplied: (user: Member) => previousUser != null && user.photo !== previousUser.photo,
        refetch,
        send: () => sendPhoto({ input: { photo } }),
      });
    },
  });
  const uploadPhoto: UploadPhoto = ({ input }) => changePhoto(input.photo);
  return (
    <UploadUserPhoto
      {...props}
      closeCapture={closeCapture}
      isCaptureOn={isCaptureOn}
      isUploading={newPhoto !== undefined}
      onPress={generateOpenTakePhotoOptions({
        imagePickerOptions,
        openCapture,
        showActionSheetWithOptions,
        uploadPhoto,
      })}
      uploadPhoto={uploadPhoto}
    />
  );
};
