import { PngImages } from '../components/PngImages';
import type { Shop } from './records';

const imageUri = PngImages.imgTestUri;

/** What two pages show as long as no server has anything for them. */
export const sampleItems = [
  { id: 4, title: 'أضاحي', imageUri },
  { id: 1, title: 'عقيقة', imageUri },
  { id: 2, title: 'عقيقة', imageUri },
  { id: 3, title: 'عقيقة', imageUri },
];

export const sampleRestaurant: Shop = {
  id: 8,
  name: 'مطبخ الفخار',
  image: imageUri,
  department: { name: 'مأكولات سريعة' },
  rating: 4.7,
};
