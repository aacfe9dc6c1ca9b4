import {
  button,
  choosePicture,
  expect,
  field,
  radio,
  returningCustomer,
  sent,
  test,
  uae,
} from './app';

test('a message to the shop says who writes, and stays until it has arrived', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn));
  await page.getByRole('tab', { name: 'Menu' }).click();
  await button(page, 'Technical support').click();
  const send = button(page, 'send');
  await send.click();
  await expect(page.getByText('Please select ticket type')).toBeVisible();
  await radio(page, 'Complain').click();
  await send.click();
  await expect(page.getByText('Please enter your message')).toBeVisible();
  // Both attempts were stopped in the page. Reading this after the second message is visible makes
  // sure that the click has been dealt with.
  expect(sent(standIn, 'contact-us')).toEqual([]);

  await field(page, 'more details').fill('The lamb came late');
  await button(page, 'Attach a picture').click();
  await choosePicture(page);
  standIn.next('contact-us', { refuse: 'We are closed' });
  await send.click();
  await expect(page.getByText('We are closed')).toBeVisible();
  await send.click();
  await expect(page.getByText('Your message has been sent successfully!')).toBeVisible();
  await expect(send).not.toBeAttached();

  const [refused, message] = sent(standIn, 'contact-us');
  // The second request repeats the fields of the refused one and still carries the picture, so the
  // refusal emptied nothing.
  expect(message).toMatchObject({ fields: refused!.fields, files: [{ field: 'image' }] });
  // Name, mobile and email were never typed here; they come from the customer who is signed in.
  expect(message!.fields).toEqual({
    name: 'Salem Al Marri',
    mobile: '501234567',
    email: 'salem@example.com',
    msg: 'The lamb came late',
    reason: 'Complain',
  });
});

test('the terms can only be read, and come back after a failure', async ({
  page,
  standIn,
  openApp,
}) => {
  const elsewhere = `${standIn.url}/metadata.json`;
  // The script would wipe out the heading and the refresh would leave the page at once. Neither
  // may work, while the link still has to open.
  const content = `<h1>Our terms</h1><script>document.body.textContent = "changed"</script>
    <meta http-equiv="refresh" content="0; url=${elsewhere}" /><a href="${elsewhere}">Write to us</a>`;
  standIn.next('terms', { cutOff: true }, { body: { status: 200, data: { content } } });
  await openApp(returningCustomer(standIn));
  await page.getByRole('tab', { name: 'Menu' }).click();
  await button(page, 'Terms and Conditions').click();
  await button(page, 'Try again').click();
  const terms = page.frameLocator('iframe');
  // Waited for before the click, since a popup that opens earlier than the listener would be
  // missed.
  const opened = page.waitForEvent('popup');
  await terms.getByRole('link', { name: 'Write to us' }).click();
  await expect(await opened).toHaveURL(elsewhere);
  await expect(terms.getByRole('heading', { name: 'Our terms' })).toBeVisible();
});

test('a store is registered with the emirates it delivers to', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn, uae));
  await page.getByRole('tab', { name: 'Menu' }).click();
  await button(page, 'Register Store').click();
  const register = button(page, 'registration');
  const emirates = page.getByRole('button', { name: /^UAE available for delivery/ });

  const entries = [
    ['Company or store name', 'Green Farm', 'Please enter company name'],
    ['Mobile number', '0551112233', 'Please enter your phone number'],
    ['E-mail', 'farm@example.com', 'Please enter your email address'],
    ["The type of company's activity", 'Sheep', 'Please enter your store type'],
    ['Company Profile', 'A family farm', 'Please enter your store details'],
  ] as const;
  // Each round leaves one more field filled, so the entries must stand in the order in which the
  // page checks them: the first click asks for the company name, the second for the phone number.
  for (const [name, text, missing] of entries) {
    await register.click();
    await expect(page.getByText(missing)).toBeVisible();
    await field(page, name).fill(text);
  }
  await register.click();
  await expect(page.getByText('Please upload registry paper')).toBeVisible();
  await button(page, 'commercial registry image').click();
  await choosePicture(page);

  await emirates.click();
  await page.getByRole('checkbox', { name: 'Sharjah' }).click();
  await page.getByRole('checkbox', { name: 'Abu Dhabi' }).click();
  await page.goBack();
  // The names stand in the order of the clicks, and so do the ids 3 and 1 in the request.
  await expect(emirates).toHaveAccessibleName(/Sharjah,Abu Dhabi$/);
  await register.click();
  await page.getByRole('dialog').getByRole('button', { name: 'Back' }).click();
  await expect(register).not.toBeAttached();

  const [registration] = sent(standIn, 'regsiter-store');
  // 0551112233 is split into the country code 971 and the number without its leading zero.
  expect(registration!.fields).toEqual({
    name: 'Green Farm',
    country_code: '971',
    mobile: '551112233',
    email: 'farm@example.com',
    work_type: 'Sheep',
    bio: 'A family farm',
    emirate_id: ['3', '1'],
  });
  expect(registration!.files).toMatchObject([{ field: 'image', type: 'image/jpeg' }]);
});
