import { useQuery } from "@apollo/client/react";
import { ClassDetailCard, ClassDetailList } from "../../components/classDetailCard";
import { IconButton } from "../../components/iconButton";
import { ScreenFrame } from "../../components/screenFrame";
import { graphql } from "../../graphql";
import { useBottomInsetStyle } from "../../hooks/useBottomInsetStyle";
import { useRetainedData } from "../../hooks/useRetainedData";
import type { ScreenProps } from "../../routes";
import { registerLink, returnWithParams } from "../../utilities/navigation";
import { getClassFormRoute } from "../classForm";

const classesQuery = graphql(
  `
  query CreateClassSchedulePickDetailDataLayer_classDetailsQuery {
    classDetails { id ...ClassDetailCard }
  }
`,
  [ClassDetailCard.fragments.classDetail],
);

/** Lets the instructor choose a template for the class that they are scheduling. */
export const CreateClassSchedulePickDetail = ({
  navigation,
  route,
}: ScreenProps<"CreateClassSchedulePickDetail">) => {
  const isRecurring = route.params?.isRecurring;
  const formRoute = getClassFormRoute({ isRecurring });
  const { data, loading } = useQuery(classesQuery);
  const classes = useRetainedData(data?.classDetails, { loading });
  registerLink("CreateClass");
  const onCreate = () => {
    const params = { backTo: formRoute.routeName, isRecurring };
    // Replaces this picker if the class form isn't open yet. The form opens once the new template is saved.
    // "Back" shouldn't lead from there to this picker.
    const isFormOpen = navigation.getState().routes.some(({ name }) => name === formRoute.routeName);
    if (isFormOpen) navigation.push("CreateClass", params);
    else navigation.replace("CreateClass", params);
  };
  return (
    <ScreenFrame
      backupParams={formRoute.params}
      backupRouteName={formRoute.routeName}
      right={<IconButton aria-label="Create a class" icon="plus" onPress={onCreate} type="OUTLINED" />}
      title="Choose Class"
    >
      <ClassDetailList
        classes={classes}
        contentContainerStyle={useBottomInsetStyle()}
        onCreate={onCreate}
        onSelect={(classDetailId) =>
          returnWithParams({ navigation, ...getClassFormRoute({ isRecurring }, { classDetailId }) })
        }
        shouldShowDelete={false}
      />
    </ScreenFrame>
  );
};
