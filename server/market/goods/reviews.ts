/*
 * Holds the questions for rating a purchase, with tags to tap, and the reviews that are there from
 * the start. A review gives its texts in both languages and names its shop by an id, which the
 * type checks against the list of shops, so a shop that is taken off the list has to lose its
 * reviews as well.
 */
import { review, tag, type EarlierReview, type RatingQuestion } from '../../catalogue/reviews';
import type { GoodsShopId } from './shops';

/**
 * Questions and tags are numbered apart from each other, so 21 is both a question and a tag. The
 * tags run on from one question to the next, 21 to 24 and then 25 to 28, so a tag's id alone tells
 * which question it belongs to.
 */
export const ratingQuestions: RatingQuestion[] = [
  {
    id: 21,
    question: { en: 'Were you content with it?', ar: 'هل أنت راضٍ عما اشتريته؟' },
    tags: [
      tag(21, 'Good quality', 'جودة عالية'),
      tag(22, 'As described', 'مطابق للوصف'),
      tag(23, 'My animals like it', 'أعجب حيواناتي'),
      tag(24, 'Worth its price', 'يستحق سعره'),
    ],
  },
  {
    id: 22,
    question: { en: 'How were you served?', ar: 'كيف كانت الخدمة؟' },
    tags: [
      tag(25, 'On time', 'في الموعد'),
      tag(26, 'Friendly', 'تعامل راقٍ'),
      tag(27, 'Good advice', 'نصائح مفيدة'),
      tag(28, 'Late', 'متأخر'),
    ],
  },
];

/** The newest first. */
export const earlierReviews: EarlierReview<GoodsShopId>[] = [
  review(
    41,
    3,
    5,
    { en: 'Saeed Al Ketbi', ar: 'سعيد الكتبي' },
    {
      en: 'Clean alfalfa without dust, and my camels leave nothing over.',
      ar: 'برسيم نظيف بدون غبار، والإبل لا تترك منه شيئاً.',
    },
  ),
  review(
    41,
    17,
    3,
    { en: 'Aisha Al Mazrouei', ar: 'عائشة المزروعي' },
    { en: 'Good feed, but one sack was torn.', ar: 'العلف جيد لكن أحد الأكياس كان ممزقاً.' },
  ),
  review(
    42,
    6,
    5,
    { en: 'Hamad Al Dhaheri', ar: 'حمد الظاهري' },
    {
      en: 'They came to fit the saddle. My mare walks freely at last.',
      ar: 'حضروا لضبط السرج، وأخيراً تمشي فرسي بارتياح.',
    },
  ),
  review(
    46,
    1,
    5,
    { en: 'Rashid Al Ameri', ar: 'راشد العامري' },
    { en: 'The vet was here within an hour, at night.', ar: 'وصل الطبيب ليلاً خلال ساعة.' },
  ),
  review(
    46,
    28,
    4,
    { en: 'Latifa Al Nuaimi', ar: 'لطيفة النعيمي' },
    { en: 'Patient with my falcon, and with me.', ar: 'صبورون مع صقري ومعي.' },
  ),
];
