import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DOUBLE_TAP } from '../core/after';

/** Lies on what a tap has just opened, so that the second of a double tap neither chooses nor closes. */
export function DoubleTapCover() {
  const [isNew, setIsNew] = useState(true);

  useEffect(() => {
    const timer = setTimeout(() => setIsNew(false), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, []);

  return isNew && <View style={[StyleSheet.absoluteFill, styles.cover]} />;
}

const styles = StyleSheet.create({ cover: { zIndex: 1000, userSelect: 'none' } });
