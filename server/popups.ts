/** Each has a picture for each language. */
export const samplePopups = [
  { picture: 'welcome-offer', page: 'categories', page_id: 10 },
  { picture: 'family-box', page: 'product', table_id: 16 },
];
