/*
 * Builds whole HTML documents out of strings for the server's own pages. `page` puts the title in
 * the head and again as the heading, and turns the layout right to left for Arabic. `row` and
 * `amountRow` make pieces of its content, and their classes depend on the styles of `page`.
 * Nothing is escaped here, so plain text has to be escaped by the caller before it is passed in.
 */
import type { Language } from './answer';

/** A small page of the server, for a frame or a web view. Its parts come as HTML. */
export const page = (language: Language, title: string, content: string) => `<!doctype html>
<html lang="${language}" dir="${language === 'ar' ? 'rtl' : 'ltr'}">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>${title}</title>
    <style>
      * { box-sizing: border-box }
      body { margin: 0; padding: 24px 16px; font: 16px/1.5 system-ui, sans-serif; color: #262626; background: #f5f5f5 }
      main { max-width: 420px; margin: auto; padding: 24px 20px; border-radius: 16px; background: #fff; box-shadow: 0 2px 12px rgb(0 0 0 / 8%) }
      h1 { margin: 0 0 16px; font-size: 22px; line-height: 1.3; text-align: center }
      p { margin: 0; text-align: center }
      form { display: grid; gap: 16px }
      .amount { color: #646464 }
      .amount strong { display: block; font-size: 30px; color: #0b4c24 }
      main > .amount + p { margin-top: 16px }
      .row { display: flex; justify-content: space-between; padding: 14px 16px; border-radius: 10px; background: #eef1ef }
      .pair { display: grid; grid-template-columns: 1fr 1fr; gap: 12px; align-items: end }
      label { font-size: 14px; color: #646464 }
      input { width: 100%; height: 48px; margin-top: 4px; padding: 0 12px; border: 1px solid #c8cfcb; border-radius: 10px; font: inherit; font-size: 16px; color: #161616 }
      input:invalid { border-color: #c62828 }
      button, a { display: block; width: 100%; padding: 12px; border: 1px solid #0b4c24; border-radius: 10px; font: inherit; font-weight: 600; text-align: center; text-decoration: none; color: #fff; background: #0b4c24; cursor: pointer }
      a { margin-top: 20px }
      button:active, a:active { opacity: 0.8 }
      .light { color: #0b4c24; background: #fff }
      small { text-align: center; color: #646464 }
      .sign { width: 64px; margin: 0 auto 16px; border-radius: 50%; font-size: 34px; line-height: 64px; text-align: center; color: #fff; background: #0b4c24 }
      .failed { background: #c62828 }
    </style>
  </head>
  <body>
    <main>
      <h1>${title}</h1>
      ${content}
    </main>
  </body>
</html>`;

/**
 * The flex layout pushes the two parts to opposite ends, so on an Arabic page the name stands at
 * the right and the value at the left.
 */
export const row = (name: string, value: string) =>
  `<p class="row"><span>${name}</span><strong>${value}</strong></p>`;

/**
 * `strong` is a block inside this class, so the amount falls on a line of its own, large, below
 * its name.
 */
export const amountRow = (name: string, amount: string) =>
  `<p class="amount">${name}<strong>${amount}</strong></p>`;
