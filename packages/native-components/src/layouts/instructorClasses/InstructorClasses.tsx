import { useQuery } from "@apollo/client/react";
import { ClassDetailCard, ClassDetailList } from "../../components/classDetailCard";
import { IconButton } from "../../components/iconButton";
import { ProfileButton } from "../../components/profileButton";
import { ScreenFrame } from "../../components/screenFrame";
import { TabBar } from "../../components/tabBar";
import { graphql } from "../../graphql";
import { useRetainedData } from "../../hooks/useRetainedData";
import type { ScreenProps } from "../../routes";
import { generateGoToRoute, goForward, registerLink } from "../../utilities/navigation";

const classesQuery = graphql(
  `
  query InstructorClasses_classDetailsQuery {
    classDetails { id ...ClassDetailCard }
  }
`,
  [ClassDetailCard.fragments.classDetail],
);

/** Lets the signed-in instructor add, edit and delete class templates. */
export const InstructorClasses = ({ navigation }: ScreenProps<"InstructorClasses">) => {
  const { data, loading } = useQuery(classesQuery);
  const classes = useRetainedData(data?.classDetails, { loading });
  registerLink("UpdateClass");
  const onCreate = generateGoToRoute({ navigation, routeName: "CreateClass" });
  return (
    <ScreenFrame
      left={<ProfileButton />}
      right={<IconButton aria-label="Create a class" icon="plus" onPress={onCreate} type="OUTLINED" />}
      title="Classes"
    >
      <ClassDetailList
        classes={classes}
        onCreate={onCreate}
        onSelect={(id) => goForward({ navigation, params: { id }, routeName: "UpdateClass" })}
      />
      <TabBar currentRoute="InstructorClasses" />
    </ScreenFrame>
  );
};
