/** The path of a request. What it is about may come from outside, and must not lead to another one. */
export const path = (texts: TemplateStringsArray, ...values: (string | number)[]) =>
  String.raw({ raw: texts }, ...values.map(encodeURIComponent));
