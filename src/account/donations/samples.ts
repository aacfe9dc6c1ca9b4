/*
 * Supplies the fixed charity, departments and products that the donation pages show.
 */
import { PngImages } from '../../components/PngImages';
import { strings } from '../../core/localisation/Localization';
import type { Product } from '../../product/records';

/** Whom customers can give meat to. */
export interface Charity {
  title?: string;
  describtion?: string;
  imageUri?: string;
}

const imageUri = PngImages.imgTestUri;

export const sampleCharity: Charity = {
  title: 'جمعية الخير',
  describtion: 'نبذة مختصرة',
  imageUri,
};

/**
 * Ids must stay unique, because Donations uses them as keys; three of the names are equal.
 */
export const sampleDepartments = [
  { id: 4, name: 'ذبائح' },
  { id: 1, name: 'عقيقه' },
  { id: 2, name: 'عقيقه' },
  { id: 3, name: 'عقيقه' },
];

/**
 * Built once, when the module loads, with one product per department, so four that differ only in
 * id.
 */
export const sampleProducts: Product[] = sampleDepartments.map(({ id }) => ({
  id,
  name: 'خروف نعيمي',
  image: imageUri,
  department: { name: 'ذبائح' },
  shop: { name: strings('from kalvora') },
  price: 1000,
  old_price: 1500,
}));
