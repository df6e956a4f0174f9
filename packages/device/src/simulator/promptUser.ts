import { showAlertDialog } from "../alerts/AlertDialog";

/** Shows a question of the phone itself, and answers what stands beside the pressed button. No alert of the app closes it. */
export const promptUser = <Result>(
  prompt: { title: string; message?: string },
  results: Record<string, Result>,
): Promise<Result> =>
  new Promise((resolve) => {
    const buttons = Object.entries(results).map(([text, result]) => ({
      text,
      onPress: () => resolve(result),
    }));
    showAlertDialog({ ...prompt, buttons });
  });
