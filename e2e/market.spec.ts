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

test('Kuwait gets the market of the Emirates, each with its own money', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn, { id: 3, name: 'الكويت', name_en: 'Kuwait' }));
  const priceIn = (currency: string) =>
    page.getByText(new RegExp(`^[\\d.]+\\s${currency}$`)).filter({ visible: true });
  await expect(priceIn('KWD').first()).toBeVisible();
  await button(page, 'Market').click();
  await expect(priceIn('AED').first()).toBeVisible();
  await button(page, 'Kalvora').click();
  await expect(priceIn('KWD').first()).toBeVisible();
  await expect(priceIn('AED')).toHaveCount(0);
});
