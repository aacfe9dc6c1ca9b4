/*
 * Supplies the conversations that exist from the start, each tied to an ad by id and to the person
 * who asks. Authors are the same numeric ids that the written ads use, and the messages run from
 * oldest to newest. Everything is built anew on each call, so the times count back from that
 * moment and callers share no arrays.
 */
import dayjs from 'dayjs';

import type { Bilingual } from '../answer';
import { serverTime } from '../serverTime';
import type { Text } from './ad';
import { hamad, mariam, rashid, saeed, salem } from './writtenAds';

export interface Message {
  /** Who wrote it. */
  from: number;
  message: Text;
  created_at: string;
  /** By the one it was written to. */
  isSeen: boolean;
}

/** Where the owner of an ad and somebody who asks about it write to each other. */
export interface Room {
  id: number;
  /**
   * The id that sampleAds gives by position: ad 10 is the tenth written ad, so moving ads about
   * there would attach these talks to the wrong ones.
   */
  ad: number;
  /**
   * The other side is not stored here; it is the user of the ad, as with ad 2, whose poster
   * answers two askers in separate rooms.
   */
  asker: number;
  messages: Message[];
}

/**
 * Messages count as seen unless told otherwise; only the last one in room 2 is still unread.
 */
const said = (from: number, hoursAgo: number, message: Bilingual, isSeen = true): Message => ({
  from,
  message,
  created_at: serverTime(dayjs().subtract(hoursAgo, 'hours')),
  isSeen,
});

export const sampleRooms = (): Room[] => [
  {
    id: 1,
    ad: 1,
    asker: salem,
    messages: [
      said(salem, 4, {
        en: 'Good morning. How much milk does she give a day?',
        ar: 'صباح الخير. كم تعطي من الحليب في اليوم؟',
      }),
      said(saeed, 3, {
        en: 'Seven litres, when the calf has had its share. Come and taste it.',
        ar: 'سبعة لترات بعد أن يشبع الحوار. تفضل وذق بنفسك.',
      }),
      said(salem, 2, {
        en: 'I would like to, on Friday.',
        ar: 'بكل سرور، يوم الجمعة إن شاء الله.',
      }),
    ],
  },
  {
    id: 2,
    ad: 2,
    asker: hamad,
    messages: [
      said(hamad, 30, {
        en: 'Peace be upon you. Do you still have all ten?',
        ar: 'السلام عليكم. هل العشرة كلها موجودة؟',
      }),
      said(salem, 29, { en: 'And upon you. Yes, all of them.', ar: 'وعليكم السلام. نعم، كلها.' }),
      said(
        hamad,
        1,
        {
          en: 'Then I take five, if you can bring them to Al Ain before the weekend. My brother has a place for them there, and the rest of the family is coming too.',
          ar: 'إذن آخذ خمسة إن استطعت إيصالها إلى العين قبل نهاية الأسبوع. عند أخي مكان لها هناك، وبقية العائلة قادمة أيضا.',
        },
        false,
      ),
    ],
  },
  {
    id: 3,
    ad: 2,
    asker: mariam,
    messages: [
      said(mariam, 40, { en: 'Can I buy a single one?', ar: 'هل يمكنني شراء رأس واحد؟' }),
      said(salem, 39, { en: 'Of course.', ar: 'طبعا.' }),
    ],
  },
  {
    id: 4,
    ad: 10,
    asker: salem,
    messages: [
      said(salem, 29, { en: 'Do you sell the brother alone?', ar: 'هل تبيع التيس وحده؟' }),
      said(rashid, 28, { en: 'Only together, sorry.', ar: 'معا فقط، المعذرة.' }),
    ],
  },
];
