/** Open pages, by the keys of their routes, that a way to another page of their stack doesn't close. */
export const keptPages = new Set<string>();
