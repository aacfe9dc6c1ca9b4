export interface SamplePopup {
  /** There is one for each language. */
  picture: string;
  page: string;
  page_id?: number;
  table_id?: number;
  /** It opens over the home of the market. */
  inMarket?: boolean;
}

export const samplePopups: SamplePopup[] = [
  { picture: 'welcome-offer', page: 'categories', page_id: 10 },
  { picture: 'family-box', page: 'product', table_id: 16 },
  { picture: 'market-opening', page: 'categories', page_id: 1, inMarket: true },
  { picture: 'free-ad', page: 'create_ad', inMarket: true },
];
