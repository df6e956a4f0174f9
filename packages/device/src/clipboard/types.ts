export type ClipboardService = { copy: (text: string) => Promise<void> };
