import { button, expect, field, returningCustomer, sent, test, uae } from './app';

const cards = /AED/;

test('a camel is found by its kind, its price and its words', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn, uae));
  await button(page, 'Market').click();
  await button(page, 'Livestock market').first().click();
  await button(page, 'Camels').click();
  const found = page.getByRole('button', { name: cards }).filter({ visible: true });
  await expect(found.first()).toHaveAccessibleName(/camel/i);

  await button(page, 'filter').click();
  await page.getByText('Highest price').click();
  await button(page, 'filter results').click();
  await expect.poll(() => sent(standIn, 'ads?page=1').at(-1)!.fields.order_by).toBe('price-desc');
  await field(page, 'What are you looking for?').fill('milk');
  await page.keyboard.press('Enter');
  await expect(found).toHaveCount(1);
});
