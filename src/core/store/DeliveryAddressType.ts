/** Where carts are delivered; the server knows the same words. */
export const DeliveryAddressType = {
  UserAddress: 'user_address',
  PickupPoint: 'delivery_points',
} as const;
export type DeliveryAddressType = (typeof DeliveryAddressType)[keyof typeof DeliveryAddressType];
