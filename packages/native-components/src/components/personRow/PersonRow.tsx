import { getFullname } from "@quorvale/core";
import type { ComponentProps, ReactNode } from "react";
import { Avatar } from "../avatar";
import { IconButton } from "../iconButton";
import { ListItem } from "../listItem";

type PersonRowProps = {
  /** Stands below the name. */
  children?: ReactNode;
  /** Of the row as a whole. */
  onPress?: () => void;
  /** Without it a press on the face does nothing of its own. */
  onPressAvatar?: () => void;
  /** Without it there is no button for it. */
  onPressMessage?: () => void;
  user: ComponentProps<typeof Avatar>["user"];
};

const AVATAR_SIZE = 40;

/** Somebody an instructor has to do with, and what they said or gave. */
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
