/** The first letter of each word of a name. */
export const initials = (name = '') =>
  name
    .split(' ')
    .map(([first = '']) => first)
    .join('');
