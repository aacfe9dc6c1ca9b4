/*
 * Sends a guest's requests over HTTP to a server that is started anew for each test and closed
 * after it. `ask` returns the body of the answer whatever its HTTP status, so accepted and refused
 * requests go through the same table. The live chat is a page outside the API path, so its test
 * calls axios directly.
 */
import axios from 'axios';

import { startStandIn, type StandIn } from '../standIn';

let standIn: StandIn;
beforeEach(async () => void (standIn = await startStandIn()));
afterEach(() => standIn.close());

/** As a guest, who has no session. */
async function ask(path: string, fields?: object, lang = 'en') {
  // With fields this becomes a POST, and axios turns the object into form data because of the
  // content type; the array `emirate_id` goes out as two `emirate_id[]` parts.
  const { data } = await axios.request({
    url: `${standIn.url}/meat/uae/api/${path}`,
    method: fields ? 'POST' : 'GET',
    data: fields,
    headers: { lang, 'content-type': 'multipart/form-data' },
    // Without this axios would throw at a 422, and the refusals could not be compared.
    validateStatus: () => true,
  });
  return data;
}

const picture = (type: string) => new File(['a picture'], 'paper', { type });

const message = { name: '', mobile: '', email: '', reason: 'Other', msg: 'Hello' };
const store = {
  name: 'Dunes',
  country_code: '971',
  mobile: '501112233',
  email: 'dunes@example.com',
  work_type: 'Butcher',
  bio: 'Fresh every day',
  emirate_id: ['3', '1'],
  image: picture('image/png'),
};

test.each([
  ['a message', 'contact-us', message, { status: 200 }],
  ['a message with a picture', 'contact-us', { ...message, image: store.image }, { status: 200 }],
  [
    'an empty message',
    'contact-us',
    { ...message, msg: ' ' },
    { msg: 'Please enter your message' },
  ],
  ['a store', 'regsiter-store', store, { status: 201 }],
  [
    'a store without a name',
    'regsiter-store',
    { ...store, name: '' },
    { status: 422, msg: 'Please enter company name' },
  ],
  [
    'a store without its paper',
    'regsiter-store',
    { ...store, image: '' },
    { status: 422, msg: 'Please upload registry paper' },
  ],
])('%s of a guest is answered', async (_what, path, fields, answer) => {
  // Only the listed keys are compared, and `status` is the one in the body.
  expect(await ask(path, fields)).toMatchObject(answer);
});

test('the terms come in the language of the request, as plain HTML', async () => {
  const titles = await Promise.all(
    ['en', 'ar'].map(async (language) => {
      const { content } = (await ask('terms', undefined, language)).data;
      const { body } = new DOMParser().parseFromString(content, 'text/html');
      // The set holds each tag name once, so a new kind of tag in either language fails the exact
      // list below.
      const names = new Set([...body.querySelectorAll('*')].map(({ localName }) => localName));
      expect([...names].sort()).toEqual(['a', 'h2', 'li', 'p', 'ul']);
      return body.querySelector('h2')!.textContent;
    }),
  );
  expect(titles).toEqual(['Terms and Conditions', 'الأحكام والشروط']);
});

test.each([
  ['1-Salem Ali-501234567', 'Hello Salem Ali,'],
  ['1-<b>"Salem"</b>-', 'Hello <b>"Salem"</b>,'],
  ['', 'Hello,'],
])('the live chat greets "%s"', async (name, greeted) => {
  const { data } = await axios.get(`${standIn.url}/pages/live-chat`, { params: { name } });
  const page = new DOMParser().parseFromString(data, 'text/html');
  // `textContent` shows the tags of the second name only if the page escaped them.
  expect(page.querySelector('p')!.textContent).toBe(`${greeted} how can we help you?`);
});
