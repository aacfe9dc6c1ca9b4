import { heldValue } from './heldValue';
import { maybe, record } from './requests/readers';

/** What the app reads of a push message. */
interface PushData {
  notification_id?: string;
  /** A web address; it wins over `page`. */
  link?: string;
  /** "cart", "categories", "product", "orders", "order", "order_details", "register_store" or "shop". */
  page?: string;
  /** The text of a JSON object with an `id`. */
  params?: string;
}

/** A push message as the service delivers it. */
export interface PushMessage {
  messageId?: string;
  data?: PushData;
}
export const PushMessage = record<PushMessage>({ data: maybe(record<PushData>({})) });

/** The message that was tapped last in this run. The device keeps it until a home has followed it. */
export const tappedMessage = heldValue<PushMessage | undefined>(undefined);
