/*
 * Serves a chat page that greets the customer by name and answers by itself. The route cuts the
 * name out of the query, escapes it and hands it to chatPage, which puts it into both greetings.
 * From then on everything happens in the browser: the script of the page sends nothing back to the
 * server.
 */
import { Router } from 'express';

import { escapeHtml } from '../../src/core/webPages';
import { textIn } from '../sentFields';

export const liveChat = Router();

/** The page of an outside service. It knows the customer's name, but neither language nor session. */
liveChat.get('/live-chat', (request, response) => {
  // The app sends the id, the first name and the number in one.
  const name = textIn(request.query.name).replace(/^\d+-|-\d*$/g, '');
  // From 7-Sara-0500 only Sara is left. The space belongs to the name, so that without one the
  // greeting reads "Hello, how can we help you?" with no gap before the comma.
  response.send(chatPage(name && ` ${escapeHtml(name)}`));
});

/**
 * Inserts the name as it is, so it must be escaped already. The script stands after main and the
 * form because it looks them up at once. Messages go in as textContent, which shows typed markup
 * as plain text, and blank ones are dropped, since required lets spaces through. The doubled
 * backslashes become single ones in the page, where the pattern finds Arabic letters: one is
 * enough for the Arabic reply, which follows after 800 milliseconds like the English one.
 */
const chatPage = (name: string) => `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>Live chat</title>
    <style>
      * { box-sizing: border-box }
      body { display: flex; flex-direction: column; height: 100vh; height: 100dvh; margin: 0; font: 16px/1.5 system-ui, sans-serif; color: #262626; background: #f5f5f5 }
      main { flex: 1; display: flex; flex-direction: column; gap: 8px; padding: 16px; overflow-y: auto }
      p { max-width: 80%; margin: 0; padding: 10px 14px; border-radius: 16px; overflow-wrap: anywhere; background: #fff }
      .own { align-self: flex-end; color: #fff; background: #0b4c24 }
      form { display: flex; gap: 8px; padding: 12px 16px; background: #fff }
      input { flex: 1; min-width: 0; height: 48px; padding: 0 14px; border: 1px solid #c8cfcb; border-radius: 24px; font: inherit }
      button { height: 48px; padding: 0 18px; border: 0; border-radius: 24px; font: inherit; font-weight: 600; color: #fff; background: #0b4c24 }
    </style>
  </head>
  <body>
    <main aria-live="polite">
      <p dir="auto">Hello${name}, how can we help you?</p>
      <p dir="rtl" lang="ar">مرحباً${name}، كيف يمكننا مساعدتك؟</p>
    </main>
    <form>
      <input aria-label="Message - رسالة" dir="auto" autocomplete="off" required />
      <button>Send - أرسل</button>
    </form>
    <script>
      const chat = document.querySelector('main');
      const field = document.querySelector('input');
      function say(text, look) {
        const line = document.createElement('p');
        line.textContent = text;
        line.dir = 'auto';
        line.className = look;
        chat.append(line);
        line.scrollIntoView();
      }
      document.querySelector('form').onsubmit = (event) => {
        event.preventDefault();
        const text = field.value.trim();
        if (!text) return;
        say(text, 'own');
        field.value = '';
        const answer = /[\\u0600-\\u06ff]/.test(text)
          ? 'شكراً لرسالتك. سيرد عليك أحد موظفينا خلال دقائق.'
          : 'Thank you for your message. One of us will answer within a few minutes.';
        setTimeout(say, 800, answer, '');
      };
    </script>
  </body>
</html>`;
