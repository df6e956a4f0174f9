import { showAlertDialog } from "../alerts/AlertDialog";

/** Shows a question of the phone itself, and answers what stands beside the pressed button. No alert of the app closes it. */
export const promptUser = <Answer>(
  question: { title: string; message?: string },
  answers: Record<string, Answer>,
): Promise<Answer> =>
  new Promise((resolve) => {
    const buttons = Object.entries(answers).map(([text, answer]) => ({
      text,
      onPress: () => resolve(answer),
    }));
    showAlertDialog({ ...question, buttons });
  });
