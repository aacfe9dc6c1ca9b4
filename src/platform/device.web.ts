export const deviceBrand = 'Browser';
