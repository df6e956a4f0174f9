import { getFullname } from "@quorvale/core";
import type { ComponentProps, ReactNode } from "react";
import { Avatar } from "../avatar";
import { IconButton } from "../iconButton";
import { ListItem } from "../listItem";

type PersonRowProps = {
  /** Shown below the name. */
  children?: ReactNode;
  /** Called when the user presses the row. */
  onPress?: () => void;
  /** Called when the user presses the picture. By default, this counts as a press on the row. */
  onPressAvatar?: () => void;
  /** Called when the user presses the message button. Without `onPressMessage`, there is no such button. */
  onPressMessage?: () => void;
  user: ComponentProps<typeof Avatar>["user"];
};

const AVATAR_SIZE = 40;

/** A row for a person who watched an instructor's class, with their review or tip if there is one. */
export const PersonRow = ({ children, onPress, onPressAvatar, onPressMessage, user }: PersonRowProps) => {
  const name = getFullname({ user });
  return (
    <ListItem
      allowOverflow
      avatar={<Avatar onPress={onPressAvatar} size={AVATAR_SIZE} user={user} />}
      iconButton={
        onPressMessage && (
          <IconButton
            aria-label={`Message ${name}`}
            icon="messageOutlined"
            onPress={onPressMessage}
            type="OUTLINED"
          />
        )
      }
      onPress={onPress}
      primaryText={name}
    >
      {children}
    </ListItem>
  );
};
