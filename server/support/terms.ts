/*
 * Serves the terms of the app as HTML in English and Arabic, each text ending in a link to the
 * live chat. Both are built anew for each request, because the address of the chat is derived from
 * the request. `answer` gets the pair, and the client receives the text in the language it asked
 * for.
 */
import { Router } from 'express';

import { answer } from '../answer';
import { serverAddress } from '../pictureAddress';

/**
 * The first heading is the title that the test looks for, and the tags are limited to h2, p, ul,
 * li and a, which the test lists exactly. `chat` goes into the quoted href as it stands, so it
 * must be a finished address.
 */
const english = (chat: string) => `
<h2>Terms and Conditions</h2>
<p>These terms hold between you and Kalvora whenever you order meat, livestock or meals in the app. By placing an order you accept them.</p>
<h2>Orders and prices</h2>
<p>Prices include slaughter and cutting unless the product says otherwise. Delivery and VAT are shown before you pay. Meat that is sold by weight may weigh up to 5% more or less than ordered; you pay for what was ordered.</p>
<h2>Delivery</h2>
<ul>
<li>Fresh meat is delivered cooled. Somebody has to receive it at the chosen time.</li>
<li>Sacrifices are slaughtered on the day that you choose, under the supervision of the municipality.</li>
<li>If nobody opens, our driver calls you and waits for ten minutes. After that the delivery is charged again.</li>
</ul>
<h2>Cancelling and returning</h2>
<p>You can cancel an order free of charge until its preparation begins. Fresh food can not be returned, but if something is wrong with it, tell us within 24 hours and send a picture: we replace it or give your money back.</p>
<h2>Your wallet</h2>
<p>The balance of your wallet pays for orders and can be sent to other customers. It is not paid out in cash. A transfer that you have confirmed can not be taken back.</p>
<h2>Your data</h2>
<p>We use your name, number and address to deliver your orders, and give them to nobody but the driver and the shop. You can delete your account in the app at any time.</p>
<p>Any questions? <a href="${chat}">Write to us</a>.</p>`;

/**
 * Says the same as the English text, section by section, so a changed figure has to change in
 * both: the 5% of weight, the ten minutes of waiting and the 24 hours for complaints.
 */
const arabic = (chat: string) => `
<h2>الأحكام والشروط</h2>
<p>تسري هذه الشروط بينك وبين كالفورا عند طلب اللحوم أو المواشي أو الوجبات من التطبيق. بتأكيد الطلب فإنك توافق عليها.</p>
<h2>الطلبات والأسعار</h2>
<p>تشمل الأسعار الذبح والتقطيع ما لم يُذكر غير ذلك في صفحة المنتج. تظهر رسوم التوصيل وضريبة القيمة المضافة قبل الدفع. قد يزيد وزن اللحوم المباعة بالوزن أو ينقص بنسبة تصل إلى 5% عن المطلوب، وتدفع ثمن ما طلبته.</p>
<h2>التوصيل</h2>
<ul>
<li>تصلك اللحوم الطازجة مبردة، ويجب أن يستلمها شخص في الوقت المحدد.</li>
<li>تُذبح الأضاحي في اليوم الذي تختاره وتحت إشراف البلدية.</li>
<li>إذا لم يفتح أحد، يتصل بك السائق وينتظر عشر دقائق، وبعدها تُحتسب رسوم التوصيل مرة أخرى.</li>
</ul>
<h2>الإلغاء والإرجاع</h2>
<p>يمكنك إلغاء الطلب مجاناً حتى يبدأ تحضيره. لا يمكن إرجاع الأغذية الطازجة، ولكن إذا وجدت فيها مشكلة فأخبرنا خلال 24 ساعة وأرسل صورة، وسنستبدلها أو نعيد لك المبلغ.</p>
<h2>محفظتك</h2>
<p>يُستخدم رصيد المحفظة لدفع الطلبات ويمكن تحويله إلى عملاء آخرين، ولا يُصرف نقداً. لا يمكن استرجاع التحويل بعد تأكيده.</p>
<h2>بياناتك</h2>
<p>نستخدم اسمك ورقمك وعنوانك لتوصيل طلباتك، ولا نعطيها إلا للسائق والمتجر. يمكنك حذف حسابك من التطبيق في أي وقت.</p>
<p>هل لديك سؤال؟ <a href="${chat}">راسلنا</a>.</p>`;

export const terms = Router();

terms.get('/terms', (request, response) => {
  const chat = serverAddress(request, 'pages/live-chat');
  // The templates begin with a line break, which `trim` takes away so that the content starts with
  // its first tag.
  answer(response, { content: { en: english(chat).trim(), ar: arabic(chat).trim() } });
});
