/*
 * Answers a watch address with a redirect to the player, and the player address with one HTML page
 * that works without a script. The same film plays for every video; only the name in the bar
 * differs. The redirect is written from the root of the server, so the router has to be mounted at
 * `/videos`.
 */
import { Router } from 'express';

import { escapeHtml } from '../src/core/webPages';

/** The site of the product videos, with its pages for phones and for computers. */
export const videos = Router();

videos.get('/watch', (request, response) => {
  // Encoding keeps the id in one path segment: `a/b?c` becomes `a%2Fb%3Fc`, which the route below
  // matches as a whole and decodes again. Without `v` the text is `undefined`, and the player
  // opens under that name.
  response.redirect(`/videos/embed/${encodeURIComponent(String(request.query.v))}`);
});

/** A player with a little film of its own: a sheep crosses a meadow. */
videos.get('/embed/:video', (request, response) => {
  // Pausing works through the hidden checkbox: the label covers the whole player, a tap on it
  // toggles the box, and the `:checked ~` rules stop the animations of the siblings that follow.
  // The input must therefore stay before the scene, and the label after it to lie on top. Sheep
  // and progress bar both take 12 seconds, so the bar is full as the sheep leaves. The sheep is
  // 17% wide and starts at -18%, just out of sight. The id comes from the address, so it is
  // escaped before it goes into the page.
  response.send(`<!doctype html>
<html lang="en">
  <head>
    <meta name="viewport" content="width=device-width" />
    <title>Sample video</title>
    <style>
      body { display: grid; height: 100vh; margin: 0; align-items: center; background: #0f0f0f }
      main { position: relative; aspect-ratio: 16 / 9; overflow: hidden; color: #fff }
      .sky { position: absolute; inset: 0; background: linear-gradient(#8fd0f0, #fdf1cf 65%) }
      .sun {
        position: absolute; top: 14%; right: 14%; width: 11%; aspect-ratio: 1;
        border-radius: 50%; background: #ffc94d
      }
      .hill { position: absolute; width: 120%; height: 90%; border-radius: 50% }
      .far { top: 52%; left: -50%; background: #8cbf73 }
      .near { top: 62%; left: 10%; background: #6aa757 }
      .meadow { position: absolute; inset: 78% 0 0; background: #4c8a41 }
      .sheep { position: absolute; bottom: 13%; width: 17%; animation: cross 12s linear infinite }
      .sheep svg { display: block; animation: step 0.6s ease-in-out infinite alternate }
      label { position: absolute; inset: 0; cursor: pointer }
      input { position: absolute; opacity: 0 }
      .bar {
        position: absolute; inset: auto 0 0; display: flex; align-items: center; gap: 10px;
        padding: 24px 12px 10px; font: 13px sans-serif; pointer-events: none;
        background: linear-gradient(transparent, rgba(0, 0, 0, 0.7))
      }
      .sign { width: 10px; height: 12px; border: solid #fff; border-width: 0 4px; box-sizing: border-box }
      .track { flex: 1; height: 4px; border-radius: 2px; background: rgba(255, 255, 255, 0.4) }
      .played {
        height: 4px; border-radius: 2px; background: #fff; animation: play 12s linear infinite
      }
      :checked ~ * , :checked ~ * * { animation-play-state: paused !important }
      :checked ~ .bar .sign {
        border-width: 6px 0 6px 10px; border-color: transparent transparent transparent #fff
      }
      :focus-visible ~ .bar { outline: 2px solid #fff; outline-offset: -4px }
      @keyframes cross { from { left: -18% } to { left: 101% } }
      @keyframes step { to { transform: translateY(-7%) } }
      @keyframes play { from { width: 0 } to { width: 100% } }
    </style>
  </head>
  <body>
    <main>
      <input type="checkbox" id="pause" aria-label="Pause" />
      <div class="sky"></div>
      <div class="sun"></div>
      <div class="hill far"></div>
      <div class="hill near"></div>
      <div class="meadow"></div>
      <div class="sheep">
        <svg viewBox="0 0 100 74">
          <path d="M30 48v24M42 50v22M62 50v22M72 48v24" stroke="#3b332c" stroke-width="6" />
          <g fill="#fffaf0">
            <circle cx="28" cy="34" r="17" /><circle cx="45" cy="25" r="18" />
            <circle cx="64" cy="28" r="17" /><circle cx="42" cy="42" r="16" />
            <circle cx="62" cy="42" r="15" />
          </g>
          <ellipse cx="84" cy="27" rx="12" ry="10" fill="#3b332c" />
          <circle cx="87" cy="24" r="2" fill="#fff" />
        </svg>
      </div>
      <div class="bar">
        <div class="sign"></div>
        <span>${escapeHtml(request.params.video)}</span>
        <div class="track"><div class="played"></div></div>
      </div>
      <label for="pause"></label>
    </main>
  </body>
</html>`);
});
