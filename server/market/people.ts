/**
 * Builds people with ids 21 to 24, the same numbers that the ads and chats use for posters,
 * pairing English and Arabic names; a person without a picture gets undefined.
 */
const person = (
  id: number,
  [first, firstArabic]: [string, string],
  [last, lastArabic]: [string, string],
  picture?: string,
) => ({
  id,
  first_name: { en: first, ar: firstArabic },
  last_name: { en: last, ar: lastArabic },
  picture,
});

/** Who posts and comments beside the sample customers. */
export const people = [
  person(21, ['Saeed', 'سعيد'], ['Al Ketbi', 'الكتبي'], 'saeed'),
  person(22, ['Hamad', 'حمد'], ['Al Dhaheri', 'الظاهري'], 'hamad'),
  person(23, ['Aisha', 'عائشة'], ['Al Mazrouei', 'المزروعي'], 'aisha'),
  person(24, ['Rashid', 'راشد'], ['Al Ameri', 'العامري']),
];
