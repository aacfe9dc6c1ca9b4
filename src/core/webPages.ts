/** For addresses from outside: nothing but a web page may open inside the app. */
export const isWebAddress = (address: string) => /^https?:\/\//i.test(address);

const references: Record<string, string> = {
  '&': '&amp;',
  '"': '&quot;',
  '<': '&lt;',
  '>': '&gt;',
};

/** A text as it may stand in a web page, in an attribute too. */
export const escapeHtml = (text: string) => text.replace(/[&"<>]/g, (sign) => references[sign]!);
