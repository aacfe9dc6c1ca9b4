export const keyValueStore = {
  read: (key: string): string | null => localStorage.getItem(key),
  write: (key: string, text: string) => localStorage.setItem(key, text),
  remove: (key: string) => localStorage.removeItem(key),
};
