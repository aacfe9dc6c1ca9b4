/*
 * Holds the questions asked when something is rated, with the tags to pick from, and a set of
 * reviews that exist from the start. The reviews stand in groups by shop, 1, 3 and 8, and the
 * newest comes first within each group, not across the whole list. ShopId ties them to shops that
 * exist, so removing a shop from its table shows up here at compile time.
 */
import { review, tag, type EarlierReview, type RatingQuestion } from '../catalogue/reviews';
import type { ShopId } from './shops';

/**
 * Tag ids run on from one question to the next, 1 to 5, 6 to 9 and 10 to 13, so a tag's id alone
 * tells which question it belongs to. A new tag for the first question therefore needs 14 and not
 * 6. Praise and complaints share a list, and nothing but the wording tells 'Late' from 'On time'.
 */
export const ratingQuestions: RatingQuestion[] = [
  {
    id: 1,
    question: { en: 'How was the quality?', ar: 'كيف كانت الجودة؟' },
    tags: [
      tag(1, 'Fresh', 'طازج'),
      tag(2, 'Well cut', 'تقطيع متقن'),
      tag(3, 'Clean', 'نظيف'),
      tag(4, 'Good taste', 'طعم لذيذ'),
      tag(5, 'Not as described', 'مختلف عن الوصف'),
    ],
  },
  {
    id: 2,
    question: { en: 'How was the delivery?', ar: 'كيف كان التوصيل؟' },
    tags: [
      tag(6, 'On time', 'في الموعد'),
      tag(7, 'Kind driver', 'سائق لطيف'),
      tag(8, 'Kept cold', 'محفوظ بارداً'),
      tag(9, 'Late', 'متأخر'),
    ],
  },
  {
    id: 3,
    question: { en: 'How were the prices?', ar: 'كيف كانت الأسعار؟' },
    tags: [
      tag(10, 'Worth it', 'تستحق'),
      tag(11, 'Good offers', 'عروض جيدة'),
      tag(12, 'Fair', 'مناسبة'),
      tag(13, 'Expensive', 'مرتفعة'),
    ],
  },
];

/** The newest first. */
export const earlierReviews: EarlierReview<ShopId>[] = [
  review(
    1,
    2,
    5,
    { en: 'Maryam Al Suwaidi', ar: 'مريم السويدي' },
    {
      en: 'The lamb was fresh and cut just as I asked.',
      ar: 'اللحم طازج والتقطيع كما طلبت تماماً.',
    },
  ),
  review(
    1,
    9,
    5,
    { en: 'Khalid Al Harbi', ar: 'خالد الحربي' },
    { en: 'The barbecue box fed the whole family.', ar: 'صندوق الشواء كفى العائلة كلها.' },
  ),
  review(
    1,
    23,
    4,
    { en: 'Noura Al Kaabi', ar: 'نورة الكعبي' },
    { en: 'Good meat. The delivery came a little late.', ar: 'لحم ممتاز، والتوصيل تأخر قليلاً.' },
  ),
  review(1, 41, 5, { en: 'Yousef Al Balushi', ar: 'يوسف البلوشي' }, { en: '', ar: '' }),
  review(
    3,
    4,
    5,
    { en: 'Hessa Al Mutairi', ar: 'حصة المطيري' },
    { en: 'The hamour tasted of the sea.', ar: 'الهامور بطعم البحر.' },
  ),
  review(
    3,
    15,
    4,
    { en: 'Omar Al Farsi', ar: 'عمر الفارسي' },
    { en: 'Cleaned well and packed in ice.', ar: 'منظف جيداً ومغلف بالثلج.' },
  ),
  review(
    8,
    1,
    5,
    { en: 'Latifa Al Nuaimi', ar: 'لطيفة النعيمي' },
    { en: 'The best mandi in town, and still hot.', ar: 'أفضل مندي في المدينة ووصل ساخناً.' },
  ),
  review(
    8,
    30,
    3,
    { en: 'Faisal Al Otaibi', ar: 'فيصل العتيبي' },
    { en: 'Tasty, but the rice was not enough for four.', ar: 'لذيذ لكن الأرز لا يكفي أربعة.' },
  ),
];
