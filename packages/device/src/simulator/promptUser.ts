import { showAlertDialog } from "../alerts/AlertDialog";

/**
 * Shows a prompt of the phone itself, and returns the result that belongs to the pressed button. The app's own alerts don't close
 * it.
 */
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
