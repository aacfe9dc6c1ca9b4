/*
 * Builds each option section once and keeps it under a key, so that several products can share it.
 * A section takes, in this order, an id, a kind, an English and an Arabic title, the values and
 * further settings; the ids run from 1 to 21 without a repeat. Values in the 'without' sections
 * carry a discount, and those in the kinds ending in '-price' carry a price. In 'cutting' and
 * 'packaging' the first value has no price and later ones may have one: carcassCutting starts with
 * none and goes up to 15.
 */
import { section, value } from '../catalogue/options';

/**
 * One object shared by seven sections, from carcassCutting to names, so a key added here reaches
 * all of them. It is the sixth argument, after the values, which is why names has to pass an empty
 * list while notes and card stop after their titles. carcassParts and minced fill the same place
 * with a description; a section that needs both has to merge them, as in { ...required,
 * description }. The flag is given section by section and not by kind: chickenCutting goes without
 * it, although the other 'cutting' sections have it.
 */
const required = { isRequired: true };

/** What customers are asked about products, each section once, whatever it is asked about. */
export const sections = {
  goodToKnow: section(1, 'paragraph', 'Good to know', 'معلومات تهمك', [
    value('Slaughtered on the morning of the delivery', 'تُذبح صباح يوم التوصيل'),
    value('Seen by a vet before and after', 'يفحصها طبيب بيطري قبل الذبح وبعده'),
    value('All weights are of the live animal', 'جميع الأوزان للذبيحة وهي حية'),
  ]),
  carcassCutting: section(
    2,
    'cutting',
    'Cutting',
    'التقطيع',
    [
      value('Fridge cut, in portions', 'تقطيع ثلاجة', { picture: 'lamb-chops', video: 'lamb' }),
      value('Whole carcass', 'ذبيحة كاملة', { picture: 'naimi-sheep' }),
      value('Halves', 'أنصاف', { picture: 'lamb-shoulder' }),
      value('Quarters', 'أرباع', { picture: 'lamb-leg' }),
      value('Mandi pieces', 'تقطيع مندي', { picture: 'lamb-mandi', price: 10 }),
      value('Small biryani pieces', 'تقطيع برياني صغير', { picture: 'beef-cubes', price: 15 }),
    ],
    required,
  ),
  largeCarcassCutting: section(
    3,
    'cutting',
    'Cutting',
    'التقطيع',
    [
      value('Quarters', 'أرباع', { picture: 'lamb-leg' }),
      value('Seven equal shares', 'سبع حصص متساوية', { picture: 'family-meal', price: 70 }),
      value('Steaks, cubes and mince', 'ستيك ومكعبات ومفروم', {
        picture: 'beef-steak',
        price: 120,
      }),
    ],
    required,
  ),
  jointCutting: section(
    4,
    'cutting',
    'Cutting',
    'التقطيع',
    [
      value('In one piece', 'قطعة واحدة', { picture: 'lamb-leg' }),
      value('Stew pieces on the bone', 'قطع للمرق بالعظم', { picture: 'lamb-shoulder' }),
      value('Boneless cubes', 'مكعبات بدون عظم', { picture: 'beef-cubes', price: 8 }),
    ],
    required,
  ),
  chickenCutting: section(5, 'cutting', 'Cutting', 'التقطيع', [
    value('Whole', 'كاملة', { picture: 'whole-chicken' }),
    value('Four pieces', 'أربع قطع', { picture: 'chicken-legs' }),
    value('Eight pieces', 'ثماني قطع', { picture: 'chicken-legs', price: 1 }),
    value('Opened flat for the grill', 'مفتوحة للشواء', { picture: 'mixed-grill', price: 2 }),
  ]),
  fishCutting: section(
    6,
    'cutting',
    'Cleaning',
    'التنظيف',
    [
      value('Cleaned and scaled', 'منظف ومقشر', { picture: 'hamour' }),
      value('As it was caught', 'كما تم صيده', { picture: 'king-fish' }),
      value('Cleaned, in slices', 'منظف ومقطع شرائح', { picture: 'king-fish', price: 5 }),
      value('Fillets without skin', 'فيليه بدون جلد', { picture: 'hamour', price: 12.5 }),
    ],
    required,
  ),
  packing: section(
    7,
    'packaging',
    'Packing',
    'التغليف',
    [
      value('Bags', 'أكياس', { picture: 'minced-lamb' }),
      value('Trays under film', 'أطباق مغلفة', { picture: 'barbecue-box', price: 5 }),
      value('Vacuum packs', 'تغليف مفرغ من الهواء', { picture: 'beef-steak', price: 12 }),
    ],
    required,
  ),
  carcassParts: section(
    8,
    'without',
    'Comes with',
    'تأتي مع',
    [
      value('Head and trotters', 'الرأس والمقادم', { discount: 25 }),
      value('Tripe', 'الكرشة', { discount: 15 }),
      value('Liver, heart and kidneys', 'المعلاق والكلاوي', { discount: 30 }),
      value('Tail fat', 'اللية', { discount: 20 }),
    ],
    {
      description: {
        en: 'Untick what you do not want, and pay less.',
        ar: 'أزل علامة ما لا تريده ليقل السعر.',
      },
    },
  ),
  giblets: section(9, 'without', 'Comes with', 'تأتي مع', [
    value('Liver and gizzard', 'الكبدة والقانصة', { discount: 2 }),
    value('Neck', 'الرقبة', { discount: 1 }),
  ]),
  pieceSize: section(10, 'list-single', 'Size of the pieces', 'حجم القطع', [
    value('Small', 'صغير'),
    value('Medium', 'وسط'),
    value('Large', 'كبير'),
  ]),
  thickness: section(
    11,
    'list-single',
    'Thickness',
    'السماكة',
    [value('1 cm', '1 سم'), value('2 cm', '2 سم'), value('3 cm', '3 سم')],
    required,
  ),
  fat: section(12, 'list-single', 'Fat', 'الدهن', [
    value('Lean', 'قليل الدهن'),
    value('With some fat', 'متوسط الدهن'),
  ]),
  spiciness: section(13, 'list-single', 'How spicy?', 'درجة الحرارة', [
    value('Mild', 'عادي'),
    value('Hot', 'حار'),
  ]),
  minced: section(
    14,
    'list-single-price',
    'Minced meat',
    'اللحم المفروم',
    [
      value('A quarter of the meat', 'ربع اللحم', { price: 20 }),
      value('Half of the meat', 'نصف اللحم', { price: 35 }),
    ],
    {
      description: {
        en: 'The butcher takes it from neck and shoulder.',
        ar: 'يؤخذ من الرقبة والكتف.',
      },
    },
  ),
  marinade: section(15, 'list-single-price', 'Marinade', 'التتبيلة', [
    value('Yoghurt and garlic', 'لبن وثوم', { price: 6 }),
    value('Kabsa spices', 'بهارات الكبسة', { price: 4.5 }),
  ]),
  packedApart: section(16, 'list-multi', 'Packed apart', 'يُغلف على حدة', [
    value('Ribs', 'الأضلاع'),
    value('Shanks', 'الموزات'),
    value('Neck', 'الرقبة'),
    value('Bones for broth', 'عظام المرق'),
  ]),
  extras: section(17, 'list-multi-price', 'To go with it', 'إضافات', [
    value('Kabsa spices', 'بهارات الكبسة', { price: 18 }),
    value('Basmati rice, 5 kg', 'أرز بسمتي 5 كجم', { price: 45 }),
    value('Charcoal, 3 kg', 'فحم 3 كجم', { price: 15 }),
  ]),
  sides: section(18, 'list-multi-price', 'On the side', 'أطباق جانبية', [
    value('Daqoos sauce', 'دقوس', { price: 3 }),
    value('Cucumber in yoghurt', 'سلطة لبن بالخيار', { price: 5 }),
    value('More rice', 'أرز إضافي', { price: 12 }),
  ]),
  notes: section(19, 'textarea', 'Notes for the butcher', 'ملاحظات للجزار'),
  names: section(20, 'textarea', 'Names of who shares it', 'أسماء المشتركين فيها', [], required),
  card: section(21, 'textarea', 'Words on the card', 'عبارة البطاقة'),
};
