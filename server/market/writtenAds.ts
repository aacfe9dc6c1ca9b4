/*
 * Holds the hand-written ads and the ids of those who post, comment and chat in the samples. The
 * ads are in short form: sampleAds turns hours into a time, dirhams into local money and bare
 * numbers into phone records, and fills in what is left out. Their order matters, because an ad's
 * id is its position plus one and the sample rooms refer to ads by id. Between them they cover the
 * unusual cases, such as a price of zero, no pictures, chat turned off, and states other than
 * published.
 */
import dayjs from 'dayjs';

import type { Bilingual } from '../answer';
import { serverTime } from '../serverTime';
import type { Comment, SampleAd } from './ad';
import { FEMALE, MALE } from './fields';

/** Customers of the app and other people. */
export const [salem, mariam, khalid, saeed, hamad, aisha, rashid] = [1, 2, 3, 21, 22, 23, 24];

/** An ad as it is written down: prices in dirhams, numbers without their codes, the usual left out. */
export type WrittenAd = Pick<SampleAd, 'user' | 'animal' | 'name' | 'price' | 'answers'> &
  Partial<Omit<SampleAd, 'mobile' | 'whatsapp'>> & {
    /**
     * Age instead of a date, so that the samples never grow old: sampleAds subtracts it from the
     * current time to get created_at and does not pass it on. The list need not be sorted by it;
     * the second ad is 48 hours old and the third 9.
     */
    hoursAgo: number;
    /** The poster's own unless it says otherwise. */
    mobile?: string;
    /**
     * Unlike mobile, this has no fallback to the poster's own number: an ad that leaves it out
     * offers no WhatsApp contact, even when the poster's number is known. It may differ from the
     * mobile, as it does in the second ad.
     */
    whatsapp?: string;
  };

/**
 * In hours, the unit of hoursAgo, so 2 * DAY is 48.
 */
const DAY = 24;

/**
 * Replies are passed as further arguments, each made by this same function, and a comment without
 * any gets an empty list. Ids are given by hand and run on through comments and replies alike,
 * across ads: the first ad uses 1 to 4 and the second 5 to 7, so a new one needs the next free
 * number. Nothing here checks the hours, so keep a comment younger than its ad and a reply younger
 * than its comment: 5, then 4, then 3 in the first ad.
 */
const said = (
  id: number,
  user: number,
  hoursAgo: number,
  review: Bilingual,
  ...replies: Comment[]
): Comment => ({
  id,
  user,
  created_at: serverTime(dayjs().subtract(hoursAgo, 'hours')),
  review,
  replies,
});

/** Those in which something is special. */
export const writtenAds = (): WrittenAd[] => [
  {
    user: saeed,
    animal: 'black-camel',
    name: { en: 'Majaheem camel in milk', ar: 'ناقة مجاهيم حلوب' },
    description: {
      en: 'Calm, used to people and milked twice a day. Her calf comes with her. You are welcome to see her in the evening.',
      ar: 'هادئة ومتعودة على الناس وتُحلب مرتين في اليوم، ومعها حوارها. حياكم الله لمعاينتها في المساء.',
    },
    price: 16500,
    hoursAgo: 5,
    isFeatured: true,
    video: 'videos/watch?v=majaheem',
    answers: {
      sex: FEMALE,
      age: 6,
      weight: 480,
      count: 2,
      colour: { en: 'Black', ar: 'أسود' },
      certificate: 'ads/certificate.webp',
    },
    place: { en: 'Al Ketbi farm', ar: 'عزبة الكتبي' },
    whatsapp: '504445566',
    views: 1480,
    comments: [
      said(
        1,
        mariam,
        4,
        { en: 'Is the price final?', ar: 'هل السعر نهائي؟' },
        said(2, saeed, 3, {
          en: 'For a serious buyer we will find a way.',
          ar: 'للجاد نتفاهم إن شاء الله.',
        }),
        said(3, mariam, 2, { en: 'I will call you tonight.', ar: 'سأتصل بك الليلة.' }),
      ),
      said(4, rashid, 2, { en: 'A fine camel, God bless her.', ar: 'ما شاء الله تبارك الله.' }),
    ],
  },
  {
    user: salem,
    animal: 'ewe',
    name: { en: 'Ten Naimi sheep from our farm', ar: 'عشرة خراف نعيمي من مزرعتنا' },
    description: {
      en: 'Fed on barley and alfalfa. The price is for one; whoever takes all ten gets the feed for a month.',
      ar: 'تتغذى على الشعير والبرسيم. السعر للرأس، ومن يأخذ العشرة له علف شهر.',
    },
    price: 1280,
    hoursAgo: 2 * DAY,
    answers: { sex: MALE, age: 1, weight: 42, count: 10, colour: { en: 'Cream', ar: 'كريمي' } },
    mobile: '509998877',
    whatsapp: '509998866',
    views: 999,
    comments: [
      said(5, hamad, 40, { en: 'Do you deliver to Al Ain?', ar: 'هل توصل إلى العين؟' }),
      said(
        6,
        aisha,
        30,
        { en: 'Are they vaccinated?', ar: 'هل هي مطعّمة؟' },
        said(7, salem, 29, { en: 'Yes, all of them.', ar: 'نعم، جميعها.' }),
      ),
    ],
  },
  {
    user: hamad,
    animal: 'falcon',
    name: { en: 'Trained falcon, make an offer', ar: 'صقر مدرب، السوم مفتوح' },
    price: 0,
    hoursAgo: 9,
    isFeatured: true,
    answers: { sex: FEMALE, age: 2, weight: 1.1 },
    views: 25400,
  },
  {
    user: mariam,
    animal: 'goat',
    name: { en: 'Shami goat with long ears', ar: 'ماعز شامي طويلة الأذنين' },
    price: 2100,
    hoursAgo: DAY,
    answers: { sex: FEMALE, age: 3, count: 1 },
    mobile: '',
  },
  {
    user: aisha,
    animal: 'white-horse',
    name: { en: 'Arabian mare with papers', ar: 'فرس عربية بأوراقها' },
    description: {
      en: 'Ridden by my daughters for three years. She goes to a good home only.',
      ar: 'ركبتها بناتي ثلاث سنوات، ولن تذهب إلا لمن يعتني بها.',
    },
    price: 28500,
    hoursAgo: 3 * DAY,
    isFeatured: true,
    answers: { sex: FEMALE, age: 9, certificate: 'ads/certificate.webp' },
    allowsChat: false,
    whatsapp: '506667788',
  },
  {
    user: salem,
    animal: 'dark-ewe',
    name: { en: 'Najdi ewe with twins', ar: 'نعجة نجدية مع توأمها' },
    price: 2400,
    hoursAgo: 1,
    state: 'pending',
    answers: { sex: FEMALE, age: 3, count: 3 },
    views: 0,
  },
  {
    user: saeed,
    animal: 'camel',
    name: { en: 'Young racing camel', ar: 'مطية سباق صغيرة' },
    price: 11200,
    hoursAgo: 4 * DAY,
    state: 'sold',
    isSoldByApp: true,
    answers: { sex: MALE, age: 3 },
    views: 3020,
  },
  {
    user: khalid,
    animal: 'peacock',
    name: { en: 'A pair of peacocks', ar: 'زوج طواويس' },
    price: 1400,
    hoursAgo: 5 * DAY,
    state: 'sold',
    answers: { sex: MALE, age: 2, count: 2 },
  },
  {
    user: salem,
    animal: 'rooster',
    name: { en: 'Rooster that wakes the whole street', ar: 'ديك يوقظ الشارع كله' },
    price: 40,
    hoursAgo: 9 * DAY,
    state: 'canceled',
    cancelReason: 3,
    answers: { sex: MALE },
  },
  {
    user: rashid,
    animal: 'black-goat',
    name: {
      en: 'Two young Ardi goats, brother and sister, raised together on our farm at the foot of the mountains',
      ar: 'تيس وعنز عارضي أخوان تربيا معاً في مزرعتنا عند سفح الجبل ولا نرغب في التفريق بينهما',
    },
    price: 1950,
    hoursAgo: 30,
    answers: { age: 1, count: 2 },
    place: { en: 'Mountain farm', ar: 'مزرعة الجبل' },
  },
  {
    user: khalid,
    animal: 'parrot',
    name: { en: 'Parrot that says good morning', ar: 'ببغاء يقول صباح الخير' },
    price: 2200,
    hoursAgo: 12,
    pictures: [],
    point: undefined,
    answers: { age: 4, colour: { en: 'Pink and yellow', ar: 'وردي وأصفر' } },
  },
];
