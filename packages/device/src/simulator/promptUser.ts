import { showAlertDialog } from "../alerts/AlertDialog";

/**
 * Shows one of the phone's own prompts, and returns the result that belongs to the pressed button. The prompt
 * stays open even if the app shows an alert.
 */
export const promptUser = <Result>(
  prompt: { title: string; message?: string },
  resultsByButton: Record<string, Result>,
): Promise<Result> =>
  new Promise((resolve) => {
    const buttons = Object.entries(resultsByButton).map(([text, result]) => ({
      text,
      onPress: () => resolve(result),
    }));
    showAlertDialog({ ...prompt, buttons });
  });
