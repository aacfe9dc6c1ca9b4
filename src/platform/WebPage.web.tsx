import { useEffect, useState, type SyntheticEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loader } from '../components/lists/Loader';
import { LoadFailed } from '../components/lists/LoadFailed';
import { strings } from '../core/localisation/Localization';
import { leadPastFrame } from './backKey.web';
import type { WebPageProps } from './WebPage';

/** A frame doesn't tell when its connection breaks off. */
const PATIENCE = 15_000;

export function WebPage({ address, html, title, hasStatus, onStatus }: WebPageProps) {
  const [isLoaded, setIsLoaded] = useState(false);
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    if (isLoaded || isLate) return;
    const timer = setTimeout(() => setIsLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [isLoaded, isLate]);

  const readStatus = ({ currentTarget }: SyntheticEvent<HTMLIFrameElement>) => {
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
        // Not as srcDoc: that would share the app's storage with the page.
        src={address ?? `data:text/html;charset=utf-8,${encodeURIComponent(html)}`}
        title={title}
        style={frame}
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

const frame = { flex: 1, border: 0 };
const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
