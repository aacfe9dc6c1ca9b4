export const showAlert = (text: string) => window.alert(text);
