import type { Bilingual } from '../answer';
import type { EarlierReview, RatingQuestion } from '../catalogue/reviews';
import type { ShopId } from './shops';

/** What customers are asked about a shop. */
export const ratingQuestions: RatingQuestion[] = [
  {
    id: 1,
    question: { en: 'How was the quality?', ar: 'كيف كانت الجودة؟' },
    tags: [
      { id: 1, tag: { en: 'Fresh', ar: 'طازج' } },
      { id: 2, tag: { en: 'Well cut', ar: 'تقطيع متقن' } },
      { id: 3, tag: { en: 'Clean', ar: 'نظيف' } },
      { id: 4, tag: { en: 'Good taste', ar: 'طعم لذيذ' } },
      { id: 5, tag: { en: 'Not as described', ar: 'مختلف عن الوصف' } },
    ],
  },
  {
    id: 2,
    question: { en: 'How was the delivery?', ar: 'كيف كان التوصيل؟' },
    tags: [
      { id: 6, tag: { en: 'On time', ar: 'في الموعد' } },
      { id: 7, tag: { en: 'Kind driver', ar: 'سائق لطيف' } },
      { id: 8, tag: { en: 'Kept cold', ar: 'محفوظ بارداً' } },
      { id: 9, tag: { en: 'Late', ar: 'متأخر' } },
    ],
  },
  {
    id: 3,
    question: { en: 'How were the prices?', ar: 'كيف كانت الأسعار؟' },
    tags: [
      { id: 10, tag: { en: 'Worth it', ar: 'تستحق' } },
      { id: 11, tag: { en: 'Good offers', ar: 'عروض جيدة' } },
      { id: 12, tag: { en: 'Fair', ar: 'مناسبة' } },
      { id: 13, tag: { en: 'Expensive', ar: 'مرتفعة' } },
    ],
  },
];

const review = (
  shop: ShopId,
  daysAgo: number,
  rating: number,
  user: Bilingual,
  comment: Bilingual,
): EarlierReview => ({ shop, daysAgo, rating, user, comment });

/** The newest first. */
export const earlierReviews = [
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
