/** A top-level category of the catalogue. */
export interface Department {
  id: number;
  name?: string;
  image?: string;
  /** In the market it says which page the department opens. */
  type?: 'ads' | 'products' | 'clinics';
}

/** A shop or restaurant. */
export interface Shop {
  id: number;
  name?: string;
  /** Its logo. */
  image?: string;
  banner?: string;
  department?: Pick<Department, 'name'>;
  rating?: number | string;
  has_tamara?: boolean | number;
  /** Minutes. */
  thirty_min_delivery_time?: number | string;
  /** Whether it takes 30-minute orders now. */
  thirty_min_available?: boolean | number | string;
  open_time?: string;
  closed_time?: string;
}
