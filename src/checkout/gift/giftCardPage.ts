/*
 * Builds the whole gift card as one HTML string from the fields of the card. It first settles what
 * is shown, namely photo, portrait and link, and then works out text sizes from the amount of
 * words and the longest word in the subject. Typed words and addresses go through escapeHtml on
 * their way into the markup, and anything added here has to do the same.
 */
import { ramsHead } from '../../components/icons/art/ramsHead';
import type { Routes } from '../../core/routing/routes';
import { escapeHtml, webLink } from '../../core/webPages';
import { giftCardStyles } from './giftCardStyles';
import { pictureAddress } from './pictureAddress';

/** The gift card as a square web page. Whoever gets it reads Arabic around the sender's own words. */
export function giftCardPage({
  recipientName = '',
  messageSubject = '',
  message = '',
  yourName = '',
  video = '',
  images = [],
  addImageToCard,
  enableProfileImg,
  profileData,
}: Routes['GiftSticker']) {
  // Just the first picture is used. With the switch off there is none, even if the card still
  // holds some.
  const [picture] = addImageToCard ? images : [];
  // A picture without data is a mere path on the phone, which a web page can't show. It counts as
  // no photo, so the words get the full room too.
  const photo = picture?.data && pictureAddress(picture);
  const portrait = enableProfileImg && profileData?.image;
  const link = webLink(video);
  // The subject counts twice because its heading is drawn up to 1.7 times as large as the other
  // words.
  const words = recipientName + messageSubject.repeat(2) + message + yourName;
  // Keeps a long word in the subject from running off the card. "Eid Mubarak" gives 7, and without
  // a photo 110 / 7 is about 15.7vmin, so the limit of 1.7em applies. A word of 40 letters gives
  // 2.75vmin, which then decides. The 1 prevents a division by zero for an empty subject.
  const longest = Math.max(...messageSubject.split(/\s/).map(({ length }) => length), 1);

  return `<!doctype html>
<html lang="ar" dir="rtl">
<meta charset="utf-8" />
<meta name="viewport" content="width=device-width" />
<style>${giftCardStyles}</style>
<main${photo ? ' class="illustrated"' : ''}>
  <img id="CardImg" alt="" ${source(photo)} />
  <div class="ribbon"><svg class="seal" viewBox="-20 -20 136 136" aria-hidden="true"><path d="${ramsHead}" /></svg></div>
  <div class="words" style="font-size: ${sizeFor(words, !!photo)}vmin">
    <div class="sheet">
      <p id="PersonName" dir="auto">${escapeHtml(recipientName)}</p>
      <h1 id="GiftMessageSubject" dir="auto" style="font-size: min(1.7em, ${(photo ? 60 : 110) / longest}vmin)">${escapeHtml(messageSubject)}</h1>
      <p id="GiftMessage" dir="auto">${escapeHtml(message)}</p>
      <div class="sender">
        <img id="ProfileImg" alt="" ${source(portrait)} />
        <p id="SenderName" dir="auto">${escapeHtml(yourName)}</p>
      </div>
    </div>
  </div>
  <div id="VideoContainer">${link && videoLink(link)}</div>
  <footer>
    <span id="GiftBy">مهداة من خلال تطبيق كالفورا</span>
    <span id="ShareHappy">شارك فرحتك مع كالفورا</span>
    <span id="ShareConnect">التواصل</span>
  </footer>
</main>
</html>`;
}

/**
 * Without an address the image stays in the page but hidden, so its id can still be found.
 */
const source = (address?: string | false | null) =>
  address ? `src="${escapeHtml(address)}"` : 'src="" hidden';

/**
 * The link opens in a new window, which gets neither a handle on this page nor its address as
 * referrer.
 */
const videoLink = (link: string) =>
  `<a id="VideoLink" href="${escapeHtml(link)}" target="_blank" rel="noopener noreferrer"><span id="WatchVideo">شاهد فيديو الإهداء</span></a>`;

/** Few words stand large. Many get smaller until they can just be read, and then scroll. */
function sizeFor(words: string, besidePhoto: boolean) {
  const lineBreaks = words.split('\n').length - 1;
  // A measure of the area for the words, smaller beside a photo. The size is a root because
  // letters take up room in both width and height.
  const room = besidePhoto ? 2100 : 3100;
  // A line break costs as much as 20 more letters, since it can leave most of a line empty. 100
  // letters on one line without a photo give the root of 3100 / 101, about 5.54. The 1 keeps the
  // divisor above zero when there are no words.
  const size = Math.sqrt(room / (words.length + lineBreaks * 20 + 1));
  // 1000 letters would come to 1.76 and are held at 3.40. No words at all would come to about 55.7
  // and are held at 7.00, or at 5.00 beside a photo.
  return Math.min(besidePhoto ? 5 : 7, Math.max(3.4, size)).toFixed(2);
}
