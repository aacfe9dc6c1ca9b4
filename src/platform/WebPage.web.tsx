/*
 * Shows a page in an iframe and passes on what it posts or says in its status element. A page that
 * needs an authorization is fetched first and handed to the frame as HTML; others go to the frame
 * directly. Until the first load a loader covers the frame, and after `PATIENCE` a message with a
 * retry takes its place.
 */
import { useEffect, useEffectEvent, useRef, useState, type SyntheticEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loaded } from '../components/lists/Loaded';
import { Loader } from '../components/lists/Loader';
import { LoadFailed } from '../components/lists/LoadFailed';
import { strings } from '../core/localisation/Localization';
import type { Done } from '../core/requests/request';
import { useAnswer } from '../core/requests/useAnswer';
import { leadPastFrame } from './backKey.web';
import type { WebPageProps } from './WebPage';

/** A frame doesn't tell when its connection breaks off. */
const PATIENCE = 15_000;

export const WebPage = (page: WebPageProps) =>
  page.authorization ? <FetchedPage {...page} /> : <Frame {...page} />;

/** A frame can't send a header. */
function FetchedPage({
  address,
  authorization = '',
  ...page
}: Extract<WebPageProps, { address: string }>) {
  const fetched = useAnswer(fetchPage, address, authorization);
  return <Loaded answer={fetched}>{(html) => <Frame {...page} html={html} />}</Loaded>;
}

async function fetchPage(
  address: string,
  authorization: string,
  ...[succeeded, failed]: Done<string>
) {
  try {
    const answer = await fetch(address, {
      headers: { Authorization: authorization },
      signal: AbortSignal.timeout(PATIENCE),
    });
    // A refusal is a page too.
    const isPage = answer.headers.get('Content-Type')?.startsWith('text/html');
    // The type decides, not the status: a 403 with HTML is shown, a 200 with JSON fails.
    if (!isPage) throw new Error(`no page, HTTP status ${answer.status}`);
    const page = new DOMParser().parseFromString(await answer.text(), 'text/html');
    // Its links and forms lead to where it came from.
    const base = page.createElement('base');
    // `answer.url` is the address after redirects. The element goes first in the head because
    // relative addresses before it would not use it, and because the first base wins over one of
    // the page's own.
    base.href = answer.url;
    page.head.prepend(base);
    succeeded?.({ data: `<!doctype html>${page.documentElement.outerHTML}` });
  } catch (error) {
    console.warn('a web page could not be loaded:', (error as Error).message);
    failed?.({});
  }
}

function Frame({ address, html, readOnly, title, onMessage, hasStatus, onStatus }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [isLoaded, setIsLoaded] = useState(false);
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    // A retry sets `isLate` back to false, which mounts a new iframe and starts the wait anew.
    // Once a page has loaded, later ones are not timed.
    if (isLoaded || isLate) return;
    const timer = setTimeout(() => setIsLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [isLoaded, isLate]);

  const hear = useEffectEvent(({ source, data }: MessageEvent) => {
    // Other frames and windows can post to this window too, so only text from this very frame is
    // passed on.
    if (source === frame.current?.contentWindow && typeof data === 'string') onMessage?.(data);
  });
  // The listener is added once, while the effect event calls the `onMessage` of the latest render.
  useEffect(() => {
    const listener = (event: MessageEvent) => hear(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  const readStatus = ({ currentTarget }: SyntheticEvent<HTMLIFrameElement>) => {
    // The first load is the page that was asked for. Each later one means that the frame has moved
    // on.
    if (isLoaded) leadPastFrame();
    setIsLoaded(true);
    // The pages of other sites can't be read; only the app's own server says how things went.
    const page = currentTarget.contentDocument;
    const status = page && hasStatus?.(page.URL) && page.getElementById('status');
    if (status) onStatus?.(status.textContent.trim());
  };

  if (isLate && !isLoaded) {
    return <LoadFailed text={strings('error')} onRetry={() => setIsLate(false)} />;
  }
  return (
    <>
      <iframe
        ref={frame}
        // Not as srcDoc: that would share the app's storage with the page.
        src={address ?? `data:text/html;charset=utf-8,${encodeURIComponent(html)}`}
        sandbox={readOnly ? 'allow-popups allow-popups-to-escape-sandbox' : undefined}
        title={title}
        style={frameStyle}
        allow="payment; autoplay; encrypted-media; fullscreen"
        onLoad={readStatus}
      />
      {!isLoaded && (
        <View style={styles.cover}>
          <Loader animationLoader closeOpacity />
        </View>
      )}
    </>
  );
}

const frameStyle = { flex: 1, border: 0 };
const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
