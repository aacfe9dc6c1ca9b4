/** A top-level category of the catalogue. */
export interface Department {
  id: number;
  name?: string;
  image?: string;
  /** In the market it says which page the department opens. */
  type?: 'ads' | 'products' | 'clinics';
}
