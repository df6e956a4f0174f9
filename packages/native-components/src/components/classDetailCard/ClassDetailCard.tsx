import { Image, View } from "react-native";
import { getSquarePhotoUrl } from "../../utilities/urls";
import { Alert } from "../alert";
import { Confirm } from "../confirm";
import { ContainedButton } from "../containedButton";
import { Icon } from "../icon";
import { OutlinedButton } from "../outlinedButton";
import { Pill } from "../pill";
import { Text } from "../text";
import { Touchable } from "../touchable";
import type { ClassDetailCardClass } from "./ClassDetailCard.fragments";
import { PHOTO_SIZE, styles } from "./ClassDetailCard.styles";

/** The dialog that is open above the card. */
export type CardDialog = "confirmDelete" | "options" | null;

export type ClassDetailCardProps = ClassDetailCardClass & {
  onSelect?: (id: number) => void;
  shouldShowDelete?: boolean;
};

type ClassDetailCardViewProps = ClassDetailCardProps & {
  dialog: CardDialog;
  isDeleting: boolean;
  onDelete: () => void;
  onDialogChange: (dialog: CardDialog) => void;
};

/** A class template in an instructor's list. */
export const ClassDetailCard = ({
  activity,
  description,
  dialog,
  id,
  instructor,
  isDeleting,
  name,
  onDelete,
  onDialogChange,
  onSelect,
  photo,
  shouldShowDelete = true,
}: ClassDetailCardViewProps) => {
  const uri = getSquarePhotoUrl(photo || instructor?.user?.photo, PHOTO_SIZE);
  const close = () => onDialogChange(null);
  return (
    <View>
      <Touchable onPress={() => onSelect?.(id)} style={styles.row}>
        {uri ? (
          <Image resizeMode="contain" source={{ uri }} style={styles.photo} />
        ) : (
          <View style={styles.photo} />
        )}
        <View style={[styles.texts, shouldShowDelete && styles.textsBesideOptions]}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <Text numberOfLines={2} style={styles.description}>
            {description}
          </Text>
          {activity?.name && <Pill>{activity.name}</Pill>}
        </View>
      </Touchable>
      {shouldShowDelete && (
        <Touchable
          aria-label={`Options for ${name}`}
          hitSlop={15}
          onPress={() => onDialogChange("options")}
          style={styles.options}
        >
          <Icon name="dots" />
        </Touchable>
      )}
      <Alert
        buttons={[
          <OutlinedButton key="delete" onPress={() => onDialogChange("confirmDelete")} size="CONDENSED">
            Delete
          </OutlinedButton>,
          <ContainedButton key="cancel" onPress={close} size="CONDENSED">
            Cancel
          </ContainedButton>,
        ]}
        onCloseAlert={close}
        titleText="Select an option"
        visible={dialog === "options"}
      />
      <Confirm
        buttonDirection={Confirm.BUTTON_DIRECTIONS.row}
        isSending={isDeleting}
        messageText="Deleting this class will also remove any events with this class from your schedule. Those events will be cancelled for everyone who has booked."
        onCancel={close}
        onCloseConfirm={close}
        onConfirm={onDelete}
        titleText="Are you sure?"
        visible={dialog === "confirmDelete"}
      />
    </View>
  );
};
