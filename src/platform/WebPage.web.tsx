import { useState, type SyntheticEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loader } from '../components/lists/Loader';
import { leadPastFrame } from './backKey.web';
import type { WebPageProps } from './WebPage';

export function WebPage({ address, html, title, hasStatus, onStatus }: WebPageProps) {
  const [isLoaded, setIsLoaded] = useState(false);

  const readStatus = ({ currentTarget }: SyntheticEvent<HTMLIFrameElement>) => {
    if (isLoaded) leadPastFrame();
    setIsLoaded(true);
    // The pages of other sites can't be read; only the app's own server says how things went.
    const page = currentTarget.contentDocument;
    const status = page && hasStatus?.(page.URL) && page.getElementById('status');
    if (status) onStatus?.(status.textContent.trim());
  };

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
