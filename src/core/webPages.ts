/** For addresses from outside: nothing but a web page may open inside the app. */
export const isWebAddress = (address: string) => /^https?:\/\/[^\s/?#]+([/?#]|$)/i.test(address);

/** A host and what follows it. */
const bareAddress = /^[^\s/?#:@]+\.[^\s/?#:@.]+(:\d+)?([/?#]|$)/;

/** The web address that a customer means, with "https://" if they left that out; '' for other links. */
export function webLink(typed: string) {
  const link = typed.trim();
  if (isWebAddress(link)) return link;
  return bareAddress.test(link) ? `https://${link}` : '';
}

const references: Record<string, string> = {
  '&': '&amp;',
  '"': '&quot;',
  '<': '&lt;',
  '>': '&gt;',
};

/** A text as it may stand in a web page, in an attribute too. */
export const escapeHtml = (text: string) => text.replace(/[&"<>]/g, (sign) => references[sign]!);
