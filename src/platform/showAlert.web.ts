/**
 * Joins title and text by an empty line; a missing text leaves no gap.
 */
export const showAlert = (title: string, text?: string, _button?: string) =>
  window.alert([title, text].filter(Boolean).join('\n\n'));
