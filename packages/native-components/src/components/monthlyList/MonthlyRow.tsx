import { getFullname } from "@quorvale/core";
import { useNavigation } from "@react-navigation/native";
import dayjs from "dayjs";
import type { ComponentProps } from "react";
import { generateGoToRoute } from "../../utilities/navigation";
import { Avatar } from "../avatar";
import { ListItem } from "../listItem";

type MonthlyRowProps = Pick<
  ComponentProps<typeof ListItem>,
  "onPress" | "rightIcon" | "rightIconProps" | "value"
> & {
  /** The class that the review or tip is for. A press on the row opens the summary of that class. */
  classInstance: { readonly id: number; readonly name: string | null } | null;
  createdTime: number | null;
  user: ComponentProps<typeof Avatar>["user"];
};

const AVATAR_SIZE = 40;

/** A row for a member's review or tip, with its class and day. */
export const MonthlyRow = ({ classInstance, createdTime, onPress, user, ...row }: MonthlyRowProps) => {
  const navigation = useNavigation();
  const day = createdTime == null ? null : dayjs.unix(createdTime).format("MMM D");
  return (
    <ListItem
      {...row}
      avatar={<Avatar size={AVATAR_SIZE} user={user} />}
      hasSecondaryText
      onPress={
        classInstance
          ? generateGoToRoute({
              navigation,
              params: { classId: classInstance.id },
              routeName: "InstructorLiveStreamCompleted",
            })
          : onPress
      }
      primaryText={getFullname({ user })}
      secondaryText={[classInstance?.name, day].filter(Boolean).join(" • ")}
    />
  );
};
