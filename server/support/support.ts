/*
 * Answers the contact form and the request for contact details, neither of which looks for a
 * session. The form is checked field by field, and the first fault ends it with a `Refusal`. The
 * message is only checked, not kept.
 */
import { Router } from 'express';

import { isEmail, wrongEmail } from '../account/emails';
import { answer } from '../answer';
import { Refusal } from '../refusal';
import { textIn } from '../sentFields';
import { pictureIn } from '../sentPicture';

const noReason = { en: 'Please select ticket type', ar: 'الرجاء تحديد نوع التذكرة' };
const noMessage = { en: 'Please enter your message', ar: 'من فضلك ادخل رسالتك' };

/** Whoever has a question, customer or not. */
export const support = Router();

support.post('/contact-us', (request, response) => {
  const { email, reason, msg } = request.body;
  // An email is optional, but one that is given has to be well formed.
  if (textIn(email) && !isEmail(textIn(email))) throw new Refusal(wrongEmail);
  if (!textIn(reason)) throw new Refusal(noReason);
  if (!textIn(msg)) throw new Refusal(noMessage);
  pictureIn(request, 'image');
  answer(response, null);
});

support.get('/contact-us-info', (_request, response) => {
  // Flat keys with dots in them, not nested objects.
  answer(response, null, {
    'social.facebook': 'https://www.facebook.com/kalvora.app',
    'social.instagram': 'https://www.instagram.com/kalvora.app',
    'social.twitter': 'https://twitter.com/kalvora_app',
    'social.snapchat': 'https://www.snapchat.com/add/kalvora.app',
    'contactus.free-call': '971800000000',
  });
});
