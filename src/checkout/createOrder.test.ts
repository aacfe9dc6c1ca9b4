/*
 * Feeds `createOrder` one mocked reply after another and checks which of its three outcomes comes
 * back: an order, a refusal or an empty object for doubt. No picture is sent, so each case takes
 * the path without a form.
 */
import { strings } from '../core/localisation/Localization';
import { ApiClient } from '../core/requests/ApiClient';
import { createOrder } from './checkoutRequests';

const placed = { order: { id: 42, total: 120.5 } };
const refused = { refusal: strings('order-error') };
/**
 * The total is a text here and a number in `placed`, so the reader has to convert it.
 */
const data = { id: 42, total: '120.50' };

// The server's own 'Too late' is expected just with the HTTP error; under HTTP 200 the general
// text takes its place.
test.each([
  ['an order', { status: 201, data: { status: 200, data } }, placed],
  ['one whose status is a text', { status: 200, data: { status: '200', data } }, placed],
  ['another body status', { status: 200, data: { status: 201, data } }, refused],
  [
    'a refusal with HTTP 200',
    { status: 200, data: { status: 422, msg: 'Too late', data: null } },
    refused,
  ],
  [
    'a refusal with an HTTP error',
    { error: { message: '', response: { status: 422, data: { msg: 'Too late' } } } },
    { refusal: 'Too late' },
  ],
  [
    'a breakdown',
    { error: { message: '', response: { status: 500, data: { message: 'Server Error' } } } },
    {},
  ],
  ['no answer', { error: { message: 'Network Error' } }, {}],
  [
    'the page of a gateway',
    { error: { message: '', response: { status: 504, data: '<html>' } } },
    {},
  ],
  ['nonsense', { status: 200, data: 'ok' }, {}],
  ['an order without its number', { status: 200, data: { status: 200, data: {} } }, {}],
])('tells what became of the order after %s', async (_, reply, outcome) => {
  jest.spyOn(ApiClient, 'post').mockResolvedValue(reply as never);
  expect(await createOrder({ cart_id: 5 })).toEqual(outcome);
});
