/*
 * Checks a request to register a store and confirms it without keeping anything. The checks run
 * one after another, and the first that fails throws a Refusal, so the customer reads one reason
 * at a time.
 */
import { Router } from 'express';

import { localNumber } from '../../src/core/localNumber';
import { isEmail, wrongEmail } from '../account/emails';
import { isPhoneNumber, noPhoneNumber } from '../account/phoneNumbers';
import { answer } from '../answer';
import { Refusal } from '../refusal';
import { textIn } from '../sentFields';
import { pictureIn } from '../sentPicture';

/** What is asked for when it is missing, in the order of the form. */
const needed = {
  name: { en: 'Please enter company name', ar: 'الرجاء إدخال اسم الشركة او المتجر' },
  mobile: { en: 'Please enter your phone number', ar: 'يرجى إدخال رقم الهاتف الخاص بك' },
  email: {
    en: 'Please enter your email address',
    ar: 'الرجاء إدخال عنوان البريد الإلكتروني الخاص بك',
  },
  work_type: { en: 'Please enter your store type', ar: 'الرجاء إدخال نوع متجرك' },
  bio: { en: 'Please enter your store details', ar: 'الرجاء إدخال تفاصيل متجرك' },
};
const noPaper = { en: 'Please upload registry paper', ar: 'الرجاء تحميل ورقة التسجيل' };

export const storeRegistration = Router();

/** The path is spelt so. */
storeRegistration.post('/regsiter-store', (request, response) => {
  const { body } = request;
  // The keys of needed are the names of the sent fields, and their order decides which gap is told
  // first. Blank texts, lists and objects count as missing.
  for (const [field, reason] of Object.entries(needed)) {
    if (!textIn(body[field])) throw new Refusal(reason);
  }
  // The country code takes part in the check but isn't asked for above.
  if (!isPhoneNumber(localNumber(textIn(body.mobile), textIn(body.country_code)))) {
    throw new Refusal(noPhoneNumber);
  }
  if (!isEmail(textIn(body.email))) throw new Refusal(wrongEmail);
  // A file of another type is refused inside pictureIn, with its own reason; noPaper is for no
  // file.
  if (!pictureIn(request, 'image')) throw new Refusal(noPaper);
  answer(response, null, { status: 201 });
});
