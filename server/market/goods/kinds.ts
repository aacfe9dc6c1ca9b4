/*
 * Describes what the page of a product tells and asks, as kinds that several products can share. A
 * kind is a list of sections, each with an id, a type, a title in two languages and its values,
 * followed by extras such as a badge or a description. The type decides what a price in a section
 * does: in `list-single-price` and `list-multi-price` it is added to the price of the product, in
 * `cutting` and `packaging` it is only shown. Sections needed by several kinds are built once and
 * put into each of them.
 */
import { kind } from '../../catalogue/kind';
import { section, value } from '../../catalogue/options';

/**
 * For sections that must be answered. A saddle without the back of the horse, for instance, does
 * not get into the cart.
 */
const required = { isRequired: true };

/**
 * Makes a value with a title, for tables of details: the pair is the title and the next two texts
 * are the value, as in 'Protein' and '17%'. The picture may be left out.
 */
const fact = (title: [en: string, ar: string], en: string, ar: string, picture?: string) =>
  value(en, ar, { title: { en: title[0], ar: title[1] }, picture });

/**
 * Values are given no id here, since it follows from the section and the position: the third value
 * of section 121 is 12102. Putting a value in between therefore changes the ids of those after it,
 * and whatever refers to them, such as the tests, has to follow.
 */
const feedFacts = section(101, 'specifications', 'In a kilo', 'في كل كيلو', [
  fact(['Protein', 'بروتين'], '17%', '17%', 'lucerne'),
  fact(['Fibre', 'ألياف'], '26%', '26%'),
  fact(['Keeps for', 'الصلاحية'], '8 months', '8 أشهر'),
]);

/**
 * Stands in both `feed` and `mixedFeed`, so a change of these words shows on the pages of either
 * kind.
 */
const storing = section(102, 'paragraph', 'Good to know', 'معلومات تهمك', [
  value('Keep it dry and off the ground', 'يُحفظ في مكان جاف ومرتفع عن الأرض'),
  value('Change to a new feed over a week', 'يُستبدل العلف القديم تدريجياً خلال أسبوع'),
]);

/**
 * The one question that all four kinds of the vets share. None of its values has a price, so a
 * camel costs the same as a falcon.
 */
const animal = section(
  111,
  'list-single',
  'Which animal?',
  'ما هو الحيوان؟',
  [
    value('Camel', 'إبل'),
    value('Horse', 'خيل'),
    value('Sheep or goat', 'غنم أو ماعز'),
    value('Falcon', 'صقر'),
  ],
  required,
);

/** What can be told of a product without a question. */
export const feed = kind([feedFacts, storing], {
  description: {
    en: 'From our own fields, dried in the sun and free of dust.',
    ar: 'من مزارعنا، مجفف تحت الشمس وخالٍ من الغبار.',
  },
});

/**
 * Only the shape of the grain has to be chosen. Pellets for 6 and small sacks for 4 show their
 * prices without adding them, so product 3006 stays at 95. In the `without` section a customer
 * picks what to leave out, not what to put in, and that does not lower the price either.
 */
export const mixedFeed = kind(
  [
    section(
      103,
      'cutting',
      'Grain',
      'شكل الحبوب',
      [
        value('Whole', 'حبوب كاملة', { picture: 'barley' }),
        value('Crushed', 'مجروشة', { picture: 'poultry-feed' }),
        value('Pressed into pellets', 'مضغوطة على شكل مكعبات', { picture: 'lucerne', price: 6 }),
      ],
      required,
    ),
    section(104, 'packaging', 'Packing', 'التعبئة', [
      value('One sack', 'كيس واحد', { picture: 'camel-feed' }),
      value('Four small sacks', 'أربعة أكياس صغيرة', { picture: 'sheep-feed', price: 4 }),
    ]),
    section(
      105,
      'without',
      'In the mix',
      'مكونات الخلطة',
      [
        value('Maize', 'ذرة'),
        value('Molasses', 'دبس'),
        value('Dates', 'تمر'),
        value('Mineral salt', 'أملاح معدنية'),
      ],
      {
        description: {
          en: 'Tap what your animals should not get.',
          ar: 'اضغط على ما لا تريده لحيواناتك.',
        },
      },
    ),
    storing,
  ],
  {
    badge: { en: 'Mixed for you', ar: 'تُخلط لك' },
    description: {
      en: 'Barley, maize and alfalfa, mixed on the day we deliver.',
      ar: 'شعير وذرة وبرسيم، تُخلط في يوم التوصيل.',
    },
    pictures: ['camel-feed', 'barley'],
  },
);

/** With a section of every kind. */
export const saddle = kind(
  [
    section(120, 'specifications', 'Details', 'المواصفات', [
      fact(['Leather', 'الجلد'], 'Cowhide', 'جلد بقري'),
      fact(['Weight', 'الوزن'], '6.5 kg', '6.5 كجم'),
      fact(['Guarantee', 'الضمان'], '5 years', '5 سنوات'),
    ]),
    section(
      121,
      'cutting',
      'Leather',
      'لون الجلد',
      [
        value('Chestnut', 'كستنائي', { picture: 'saddle' }),
        value('Black', 'أسود', { picture: 'black-saddle' }),
        value('Two colours', 'لونان', { picture: 'camel-saddle', price: 90 }),
      ],
      required,
    ),
    section(122, 'packaging', 'Packing', 'التغليف', [
      value('Cloth bag', 'كيس قماش', { picture: 'saddle-pad' }),
      value('Wooden chest', 'صندوق خشبي', { picture: 'riders-box', price: 150 }),
    ]),
    section(
      123,
      'without',
      'Comes with',
      'يأتي مع',
      [
        value('Girth', 'حزام البطن'),
        value('Stirrups', 'الركاب'),
        value('Breastplate', 'صدرية السرج'),
      ],
      {
        description: {
          en: 'Tap what you have already.',
          ar: 'اضغط على ما لديك مسبقاً.',
        },
      },
    ),
    section(
      124,
      'list-single',
      'Back of your horse',
      'ظهر حصانك',
      [value('Narrow', 'ضيق'), value('Medium', 'متوسط'), value('Wide', 'عريض')],
      required,
    ),
    section(125, 'list-single-price', 'Seat', 'المقعد', [
      value('Suede', 'جلد شمواه', { price: 60 }),
      value('Sheepskin', 'فروة خروف', { price: 120 }),
    ]),
    section(126, 'list-multi', 'Rings for', 'حلقات لتعليق', [
      value('Water bottle', 'قارورة الماء'),
      value('Saddlebags', 'الخُرج'),
      value('Lead rope', 'حبل القيادة'),
    ]),
    section(127, 'list-multi-price', 'To go with it', 'إضافات', [
      value('Saddle pad', 'لبادة السرج', { price: 95 }),
      value('Leather soap', 'صابون الجلد', { price: 24.5 }),
      value('Rain cover', 'غطاء للمطر', { price: 45 }),
    ]),
    section(128, 'textarea', 'Name on the plate', 'الاسم على اللوحة'),
    section(129, 'paragraph', 'Good to know', 'معلومات تهمك', [
      value('Sewn in three to five days', 'تتم خياطته خلال ثلاثة إلى خمسة أيام'),
      value('We fit it at your stable for free', 'نضبطه في إسطبلك مجاناً'),
    ]),
  ],
  {
    badge: { en: 'Sewn by hand', ar: 'مخيط يدوياً' },
    description: {
      en: 'Light, with a deep seat and a wide channel over the spine, for long days in the sand.',
      ar: 'خفيف بمقعد عميق وفراغ واسع فوق العمود الفقري، لأيام طويلة في الرمال.',
    },
    pictures: ['black-saddle', 'saddle-pad'],
  },
);

/**
 * The colour has to be chosen but changes nothing in the price. No extras are passed, so this kind
 * brings no description or badge.
 */
export const halter = kind([
  section(
    130,
    'list-single',
    'Colour',
    'اللون',
    [value('Red and gold', 'أحمر وذهبي'), value('Green', 'أخضر'), value('Natural', 'لون طبيعي')],
    required,
  ),
]);

/**
 * The falcon has to be named, while plume and initials may be left out. A plume is added to the
 * price: the hood for 120 comes to 145 with silk. The initials are free text, so their section
 * needs no values.
 */
export const hood = kind(
  [
    section(
      131,
      'list-single',
      'Falcon',
      'نوع الصقر',
      [value('Saker', 'حر'), value('Peregrine', 'شاهين'), value('Gyrfalcon', 'جير')],
      required,
    ),
    section(132, 'list-single-price', 'Plume', 'الريشة', [
      value('Feathers', 'ريش طبيعي', { price: 15 }),
      value('Silk', 'حرير', { price: 25 }),
    ]),
    section(133, 'textarea', 'Initials', 'الأحرف الأولى'),
  ],
  {
    description: {
      en: 'Soft leather that closes without a sound.',
      ar: 'جلد ناعم يُغلق دون صوت.',
    },
  },
);

/**
 * Several of the further vaccinations can be taken together, and their prices add up. All three
 * make 18 + 15 + 30 = 63, so the vaccination for 25 comes to 88.
 */
export const vaccination = kind(
  [
    animal,
    section(112, 'list-multi-price', 'Also against', 'تطعيمات إضافية', [
      value('Foot-and-mouth disease', 'الحمى القلاعية', { price: 18 }),
      value('Pox', 'الجدري', { price: 15 }),
      value('Rabies', 'داء الكلب', { price: 30 }),
    ]),
  ],
  {
    description: {
      en: 'The price is for one animal, with an entry in its passport.',
      ar: 'السعر لحيوان واحد، مع تسجيل التطعيم في جوازه.',
    },
  },
);

/**
 * Shared by the general examination, the blood test and the X-ray, so its description has to be
 * true of each of them.
 */
export const examination = kind([animal], {
  description: {
    en: 'From head to hoof, with a written report.',
    ar: 'فحص كامل مع تقرير مكتوب.',
  },
});

/**
 * The question about the stable is free text but required, as the vet has to find the way. Its
 * empty list only holds the place of the values, so that `required` can follow as the last
 * argument. What was noticed may be left unanswered.
 */
export const visit = kind(
  [
    animal,
    section(113, 'list-multi', 'What have you noticed?', 'ماذا لاحظت؟', [
      value('Does not eat', 'لا يأكل'),
      value('Limps', 'يعرج'),
      value('Coughs', 'يسعل'),
      value('Has a wound', 'لديه جرح'),
    ]),
    section(114, 'textarea', 'Where is the stable?', 'أين تقع الحظيرة؟', [], required),
  ],
  {
    badge: { en: 'At your stable', ar: 'في حظيرتك' },
    description: {
      en: 'A vet comes within three hours. Medicine costs extra.',
      ar: 'يصل الطبيب خلال ثلاث ساعات. الأدوية بتكلفة إضافية.',
    },
  },
);

/**
 * Digital, as the vet calls and nobody has to come, but the animal must still be named. Being
 * digital and having questions do not exclude each other.
 */
export const consultation = kind([animal], {
  isDigital: true,
  badge: { en: 'By video call', ar: 'مكالمة فيديو' },
  description: {
    en: 'A vet calls you within an hour, looks at your animal and tells you what to do.',
    ar: 'يتصل بك الطبيب خلال ساعة ليرى حيوانك ويخبرك بما يلزم.',
  },
});

/**
 * There is nothing to choose, but the empty list has to be there for the extras to follow it.
 */
export const voucher = kind([], {
  isDigital: true,
  badge: { en: 'Sent by message', ar: 'تصل برسالة' },
  description: {
    en: 'We send it right after your order. It is valid for a year, on any day.',
    ar: 'نرسلها فور إتمام طلبك، وهي صالحة لمدة سنة في أي يوم.',
  },
});

/**
 * Has neither sections nor extras. Products that name no kind fall back on it, among them all
 * those of the depot.
 */
export const plain = kind();
