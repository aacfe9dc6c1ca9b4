const phone = { width: 390, height: 844 };

/**
 * In a wide window the page shows the app in a phone-sized frame of itself, so that the window which
 * the app measures is always a phone's. Tells whether it did.
 */
export function openInPhoneFrame(page: HTMLElement) {
  const isFramed = window.parent !== window;
  if (isFramed || window.innerWidth <= phone.width * 1.5) return false;

  const frame = document.createElement('iframe');
  frame.src = window.location.href;
  frame.title = document.title;
  Object.assign(frame.style, {
    width: `${phone.width}px`,
    height: `min(${phone.height}px, calc(100vh - 48px))`,
    margin: 'auto',
    border: '10px solid #171717',
    borderRadius: '44px',
    boxShadow: '0 16px 48px rgba(0, 0, 0, 0.3)',
  });
  // Links come with the address of the outer page.
  window.addEventListener('hashchange', () => {
    frame.contentWindow!.location.hash = window.location.hash;
  });
  page.style.backgroundColor = '#EEF1EF';
  page.append(frame);
  return true;
}
