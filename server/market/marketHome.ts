import type { Request } from 'express';

import type { Bilingual } from '../answer';
import { bannerRecords, type BannerName } from '../banners';
import { departmentRecords } from '../catalogue/categoryRecords';
import { productRecords } from '../catalogue/productRecord';
import { shopRecords } from '../catalogue/shops';
import { row } from '../homeRow';
import { pictureAddress } from '../pictureAddress';
import type { SampleAd } from './ad';
import { adRecord } from './adRecord';
import { searchAds } from './adSearch';

const slide = (picture: string, title: Bilingual, sub_title?: Bilingual) => ({
  picture,
  title,
  sub_title,
});

const slides = [
  slide(
    'camels',
    { en: 'Camels from all over the country', ar: 'إبل من كل أنحاء البلاد' },
    { en: 'Straight from their owners', ar: 'من أصحابها مباشرة' },
  ),
  slide('flock', { en: 'Sheep and goats for every table', ar: 'أغنام وماعز لكل مائدة' }),
  slide('birds', { en: 'Birds for your garden', ar: 'طيور لحديقتك' }),
];

/** What the home of the market shows above and below what every home has. */
export function marketHome(request: Request) {
  const newest = searchAds(request).filter(({ state }) => state === 'published');
  const adsWith = (list: SampleAd[]) => list.slice(0, 8).map((ad) => adRecord(request, ad));
  const otherDepartments = departmentRecords(request).filter(({ type }) => type !== 'ads');
  const banner = (name: BannerName) => row('', '', 'banner', bannerRecords(request, name));
  const shops = shopRecords(request, [2, 7]).map((shop) => ({ ...shop, cover_image: shop.banner }));

  return {
    slider: slides.map(({ picture, ...words }) => ({
      ...words,
      image: pictureAddress(request, `slides/${picture}.webp`),
    })),
    home_sections: [
      row(
        'Featured ads',
        'إعلانات مميزة',
        'ads',
        adsWith(newest.filter(({ isFeatured }) => isFeatured)),
      ),
      banner('post-ad'),
      row('Just posted', 'أحدث الإعلانات', 'ads', adsWith(newest)),
      ...[
        row('All for your animals', 'كل ما تحتاجه حيواناتك', 'category', otherDepartments),
        row('From our farms', 'من مزارعنا', 'product', productRecords(request, [1, 2, 3, 4, 5])),
        { ...row('Farms and shops', 'مزارع ومتاجر', 'shop', shops), style: 'slider' },
        banner('open-store'),
      ].map((section) => ({ ...section, location: 'bottom' })),
    ],
  };
}
