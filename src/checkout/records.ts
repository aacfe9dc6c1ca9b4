/** `id` 0 stands for a new card. */
export interface SavedCard {
  id: number;
  card?: string;
  type?: string;
}

export interface DriverTipOption {
  id: number;
  name?: string;
  image?: string;
  amount: number | string;
}

export interface InstalmentOption {
  id?: number;
}
