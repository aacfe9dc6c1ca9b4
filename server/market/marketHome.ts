/*
 * Builds the part of the home page that belongs to the market: the slider and an ordered list of
 * sections. One ad search feeds both rows of ads, while the helpers inside turn ids or banner
 * names into records for this request. Sections listed in the inner array are marked for the
 * bottom of the page; those before it carry no location.
 */
import type { Request } from 'express';

import type { Bilingual } from '../answer';
import { bannerRecords, type BannerName } from '../banners';
import { departmentRecords } from '../catalogue/categoryRecords';
import { productRecords } from '../catalogue/productRecord';
import { shopRecords } from '../catalogue/shopRecord';
import { row } from '../homeRow';
import { pictureAddress } from '../pictureAddress';
import type { SampleAd } from './ad';
import { adRecord } from './adRecord';
import { searchAds } from './adSearch';
import type { GoodsId } from './goods/products';
import type { GoodsShopId } from './goods/shops';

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
  // Ads that are pending, sold or canceled drop out here, before either row is cut to its length.
  const newest = searchAds(request).filter(({ state }) => state === 'published');
  // Cuts to eight after the caller has filtered, so the featured row gets up to eight featured ads
  // rather than the featured ones among the first eight. A featured ad can stand in both rows.
  const adsWith = (list: SampleAd[]) => list.slice(0, 8).map((ad) => adRecord(request, ad));
  // The ads have rows of their own, so their department is left out of the category row.
  const otherDepartments = departmentRecords(request).filter(({ type }) => type !== 'ads');
  const productsWith = (...ids: GoodsId[]) => productRecords(request, ids);
  const shopsWith = (...ids: GoodsShopId[]) => shopRecords(request, ids);
  const banner = (name: BannerName) => row('', '', 'banner', bannerRecords(request, name));

  // Each slide gives up its bare picture name for a full image address; its title and subtitle
  // pass through unchanged.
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
      row(
        'Offers for your stable',
        'عروض لحظيرتك',
        'product',
        productsWith(3001, 3101, 3201, 3012, 3305),
      ),
      row('Just posted', 'أحدث الإعلانات', 'ads', adsWith(newest)),
      ...[
        row('All for your animals', 'كل ما تحتاجه حيواناتك', 'category', otherDepartments),
        {
          ...row('Shops for your stable', 'متاجر لحظيرتك', 'shop', shopsWith(42, 41, 43, 44)),
          style: 'slider',
        },
        row('For your falcon', 'لصقرك', 'product', productsWith(3301, 3303, 3302, 3305)),
        row('Clinics', 'العيادات', 'shop', shopsWith(46, 47)),
        banner('open-store'),
      ].map((section) => ({ ...section, location: 'bottom' })),
    ],
  };
}
