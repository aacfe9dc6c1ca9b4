/** A push message as the service delivers it. The app reads only these fields of its `data`. */
export interface PushMessage {
  data?: {
    notification_id?: string;
    /** A web address; it wins over `page`. */
    link?: string;
    /** "cart", "categories", "product", "orders", "order", "order_details", "register_store" or "shop". */
    page?: string;
    /** The text of a JSON object with an `id`. */
    params?: string;
  };
}
