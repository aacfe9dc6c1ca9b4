/*
 * Fetches receipts straight from the server and checks that they are complete PDF files of one
 * page.
 */
import { expect, test } from './app';

test('an order and each of its parts have a receipt, in either language', async ({ standIn }) => {
  standIn.world.books['meat/uae'].orders[1]!.language = 'ar';
  for (const id of [70288, 70412, 70413]) {
    // As the app opens it: without a session.
    const answer = await fetch(`${standIn.url}/meat/uae/receipt/${id}`);
    expect([answer.status, answer.headers.get('content-type')]).toEqual([200, 'application/pdf']);
    const file = Buffer.from(await answer.arrayBuffer()).toString('latin1');
    expect(file).toMatch(/^%PDF-[^]+%%EOF\s*$/);
    // The word boundary keeps `/Type /Pages`, the page tree, out of the count.
    expect(file.match(/\/Type \/Page\b/g)).toHaveLength(1);
  }
});
