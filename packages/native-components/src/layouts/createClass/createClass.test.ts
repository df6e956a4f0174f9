/*
 * Checks where the instructor lands after saving a template. If the target screen is already open,
 * `navigate` is expected, otherwise `replace`, which puts the target in the form's place. Each
 * case must dispatch exactly one action.
 */
import { CommonActions, StackActions } from "@react-navigation/native";
import { generateHandleAfterSave } from "./CreateClass.utils";

const { navigate } = CommonActions;
const { replace } = StackActions;
/**
 * Only the scheduling form gets the new template's id. The list of templates needs no parameters.
 */
const formParams = { classDetailId: 7 };

test.each([
  [
    "CreateClassSchedule",
    ["CreateClassSchedule", "CreateClass"],
    navigate("CreateClassSchedule", formParams),
  ],
  ["CreateClassSchedule", ["CreateClass"], replace("CreateClassSchedule", formParams)],
  [null, ["InstructorClasses", "CreateClass"], navigate("InstructorClasses")],
  [null, ["CreateClass"], replace("InstructorClasses")],
])("with backTo %s and %j open, saving a template closes its form", (backTo, names, expectedAction) => {
  const dispatch = jest.fn();
  const getState = () => ({ routes: names.map((name) => ({ name })) });
  generateHandleAfterSave({ backTo, navigation: { dispatch, getState } as never })({ id: 7 });
  expect(dispatch.mock.calls).toEqual([[expectedAction]]);
});
