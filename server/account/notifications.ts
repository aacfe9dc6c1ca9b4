/*
 * Keeps the notifications of all customers in one list in the world and picks out a customer's own
 * by id. The picked entries are the same objects as in the list, so marking them as read when they
 * are fetched also lowers what countUnread gives. Messages and dates go out in English and Arabic.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { Router } from 'express';

import { answer, type Bilingual } from '../answer';
import type { World } from '../world';
import type { SampleCustomer } from './sampleCustomers';
import { signedIn } from './signedIn';

export interface SampleNotification {
  customer: number;
  message: Bilingual;
  sent: Dayjs;
  isRead: boolean;
}

/**
 * In minutes, the unit that sample takes: a day is 1440.
 */
const HOUR = 60;
const DAY = 24 * HOUR;

/** The newest first. */
export const sampleNotifications = (): SampleNotification[] => [
  sample(20, 'Your order #70597 is being prepared', 'طلبك رقم 70597 قيد التحضير'),
  sample(
    5 * HOUR,
    'Weekend grill: 15% off everything from the butcher with the code GRILL15',
    'مشاوي نهاية الأسبوع: خصم 15% على كل منتجات الجزار مع الرمز GRILL15',
  ),
  sample(DAY + 3 * HOUR, 'Khalid Hassan has sent you 25 AED', 'أرسل لك خالد حسن 25 درهماً'),
  sample(6 * DAY, 'Your order #70412 has been delivered', 'تم توصيل طلبك رقم 70412', true),
  sample(
    9 * DAY,
    'Fresh hamour has arrived. Order it today, cleaned and cut the way you like it',
    'وصل الهامور الطازج. اطلبه اليوم منظفاً ومقطعاً كما تحب',
    true,
  ),
  sample(19 * DAY, 'How was your mixed grill? Rate your order', 'كيف كانت المشاوي؟ قيّم طلبك', true),
];

/**
 * Makes a notification for customer 1. The time is counted back from the moment of the call, so
 * the samples keep their age whenever the server starts.
 */
function sample(minutesAgo: number, en: string, ar: string, isRead = false): SampleNotification {
  return {
    customer: 1,
    message: { en, ar },
    sent: dayjs().subtract(minutesAgo, 'minutes'),
    isRead,
  };
}

const ownNotifications = (world: World, customer: SampleCustomer) =>
  world.notifications.filter((notification) => notification.customer === customer.id);

export const countUnread = (world: World, customer: SampleCustomer) =>
  ownNotifications(world, customer).filter(({ isRead }) => !isRead).length;

function shortDate(date: Dayjs): Bilingual {
  const inWords = (locale: string) =>
    date.toDate().toLocaleString(locale, {
      day: 'numeric',
      month: 'long',
      hour: 'numeric',
      minute: '2-digit',
      hour12: true,
    });
  // The ending nu-latn keeps Western digits in the Arabic date. No time zone is given, so the
  // server's own applies to both.
  return { en: inWords('en-GB'), ar: inWords('ar-AE-u-nu-latn') };
}

export const notifications = Router();

/** Whoever gets them has read them. */
notifications.get('/user/notifications', signedIn, ({ world, customer }, response) => {
  const own = ownNotifications(world, customer);
  answer(
    response,
    own.map(({ message, sent, isRead }) => ({
      message,
      is_read: isRead,
      created_at: shortDate(sent),
    })),
  );
  // Must come after the answer is built: marked earlier, the new ones would go out as read
  // already.
  for (const notification of own) notification.isRead = true;
});

notifications.post('/user/notifications/clicks', signedIn, (request, response) => {
  request.world.clickedNotifications.push(request.body.notification_id);
  answer(response, null);
});
