/*
 * Makes the list of ads for one country out of the hand-written ones and as many generated ones as
 * asked for. Both start in the same short form, and a single mapping then adds id, region, breed,
 * pictures, local price, phone records and posting time. The generated ads follow from their index
 * alone, without chance, so only their times change from call to call.
 */
import dayjs from 'dayjs';

import type { Bilingual } from '../answer';
import { countries } from '../countries';
import { emirates } from '../places';
import { serverTime } from '../serverTime';
import type { SampleAd } from './ad';
import { breeds } from './animals';
import { FEMALE, MALE } from './fields';
import { rates, type MarketCountry } from './rates';
import {
  aisha,
  hamad,
  khalid,
  mariam,
  rashid,
  saeed,
  salem,
  writtenAds,
  type WrittenAd,
} from './writtenAds';

/**
 * Looked up for a mobile that an ad leaves out, and for the WhatsApp number of every second
 * generated ad.
 */
const numbers = new Map([
  [salem, '501234567'],
  [mariam, '502223344'],
  [khalid, '503334455'],
  [saeed, '504445566'],
  [hamad, '505556677'],
  [aisha, '506667788'],
  [rashid, '507778899'],
]);

const remark = (en: string, ar: string, description: Bilingual) => ({ en, ar, description });

const remarks = [
  remark('from our farm', 'من مزرعتنا', {
    en: 'Born and raised with us. Come and see the parents too.',
    ar: 'ولادة وتربية مزرعتنا، وحياكم الله لمعاينة الأب والأم.',
  }),
  remark('in excellent health', 'بصحة ممتازة', {
    en: 'Vaccinated, and seen by the vet last month.',
    ar: 'التطعيمات كاملة، مع فحص بيطري في الشهر الماضي.',
  }),
  remark('for serious buyers', 'للجادين فقط', {
    en: 'The price is fixed. Please call before you come.',
    ar: 'السعر نهائي، والرجاء الاتصال قبل الحضور.',
  }),
  remark('raised at home', 'تربية بيت', {
    en: 'Used to children and easy to handle.',
    ar: 'متعود على الأطفال وسهل التعامل.',
  }),
];

/** One of those that fill the pages of the market. */
function usualAd(index: number): WrittenAd {
  const { name, animal, price } = breeds[(index * 5) % breeds.length]!;
  const { en, ar, description } = remarks[index % remarks.length]!;
  // The shift moves the cycle on by one after every four ads: indexes 0 to 3 pick posters 0, 1, 2,
  // 3, and 4 to 7 pick 1, 2, 3, 0. Without it a poster would always come with the same remark,
  // since there are four of each.
  const user = [saeed, hamad, aisha, rashid][(index + (index >> 2)) % 4]!;
  // The price runs from 0.8 to 1.2 times the breed's own, as index % 7 goes from 0 to 6.
  return {
    user,
    animal,
    name: { en: `${name.en} ${en}`, ar: `${name.ar} ${ar}` },
    description,
    price: price * (0.8 + (index % 7) / 15),
    hoursAgo: 7 + index * 11,
    isFeatured: index % 9 === 4,
    answers: { sex: index % 3 ? FEMALE : MALE, age: 1 + (index % 6), count: 1 + (index % 4) },
    whatsapp: index % 2 ? numbers.get(user) : undefined,
    views: (index * 37) % 400,
  };
}

/** The market of a country, with as many usual ads as it needs. */
export function sampleAds(country: MarketCountry, usual = 40): SampleAd[] {
  const { phone_code: calling_code, code: country_code } = countries[country];
  // Without a number there is no record at all, instead of one that holds only the codes.
  const phone = (mobile = '') => (mobile ? { mobile, calling_code, country_code } : undefined);
  const regions = emirates[country].flatMap((emirate) => emirate.regions);

  // Written ads come first because ids are positions plus one: they hold 1 to 11, which the sample
  // rooms rely on, and generated ones start at 12.
  return [...writtenAds(), ...Array.from({ length: usual }, (_, index) => usualAd(index))].map(
    ({ hoursAgo, mobile, whatsapp, price, answers, ...written }, index) => {
      const { id: region, lat, lng } = regions[index % regions.length]!;
      // The first breed with this animal wins, and an animal that no breed has would throw here.
      const { id: breed } = breeds.find(({ animal }) => animal === written.animal)!;
      // A missing count becomes NaN, which is not above 1, so such an ad gets no herd picture.
      const views = Number(answers.count) > 1 ? ['herd', 'alone', 'close'] : ['alone', 'close'];
      // Order decides: what stands before the spread is a default that the ad may replace, even
      // with undefined, and what follows it is computed and wins. Prices round to the nearest 5
      // after conversion, so 1280 in Oman becomes 128, then 130.
      return {
        id: index + 1,
        state: 'published',
        description: '',
        pictures: views.map((view) => `ads/${written.animal}/${view}.webp`),
        allowsChat: true,
        views: 12,
        comments: [],
        region,
        point: { lat, lng },
        ...written,
        price: Math.round((price * rates[country]) / 5) * 5,
        answers: { breed, ...answers },
        created_at: serverTime(dayjs().subtract(hoursAgo, 'hours')),
        mobile: phone(mobile ?? numbers.get(written.user)),
        whatsapp: phone(whatsapp),
      };
    },
  );
}
